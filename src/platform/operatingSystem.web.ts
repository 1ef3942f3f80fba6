/** A browser stands in for an Android phone. */
export const operatingSystem: string = 'ANDROID';
