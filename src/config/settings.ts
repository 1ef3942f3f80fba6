/** Texts that the build gives; a setting that it does not give is absent. */
export type Settings = Record<string, string | undefined>;

const given = globalThis as { tolvekSettings?: Settings };

/**
 * Filled before the application's own code loads: on a phone from the build, in a browser by the server that sends
 * the page.
 */
export const settings: Settings = (given.tolvekSettings ??= {});
