/** Milliseconds between two alerts: the second half of a double tap must not answer the next one unread. */
const PAUSE = 500;

let last = Promise.resolve();

/** `ask` resolves when its alert has been answered. One that could not be shown holds up none of the later ones. */
export function askInTurn(ask: () => Promise<void>) {
  const askAndPause = async () => {
    await ask();
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  };
  last = last.then(askAndPause, askAndPause);
}
