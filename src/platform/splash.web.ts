/* A page has no picture of the start. */

export const keepSplash = () => undefined;
export const hideSplash = async () => undefined;
