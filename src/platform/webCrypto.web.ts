/** Every browser has it. */
export const webCrypto = globalThis.crypto;
