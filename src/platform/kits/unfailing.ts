/** For what nobody waits for: a kit that refuses costs that one call, and the screen that made it goes on. */
export async function unfailing(kit: string, call: () => unknown) {
  try {
    await call();
  } catch (refusal) {
    console.warn(`${kit} refused a call`, String(refusal));
  }
}
