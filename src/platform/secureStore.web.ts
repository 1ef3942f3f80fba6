/** Browsers have no encrypted store: for development only. The session lasts as long as the tab. */
export const readSecret = async (key: string) => sessionStorage.getItem(key);
export const writeSecret = async (key: string, value: string) => sessionStorage.setItem(key, value);
export const deleteSecret = async (key: string) => sessionStorage.removeItem(key);
