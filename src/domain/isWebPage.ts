/** A gateway or a wifi's sign-in page answers so in place of a service, and calls it a success. */
export const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*<(!doctype html|html)/i.test(body);
