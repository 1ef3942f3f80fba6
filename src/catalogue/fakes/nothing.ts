/**
 * Shared no-ops: one returns undefined directly, the other through a promise.
 */
export const doNothing = () => undefined;
export const answerNothing = async () => undefined;
