/** Browsers have no store. */
export const isAvailable = async () => false;
export const request = async () => undefined;
