/** A page cannot close itself. */
export const quit = () => undefined;
