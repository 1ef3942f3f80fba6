/** One for all grids. */
let isOpen = false;

export function openPageGuard() {
  isOpen = true;
}

/** A fling brings one further page at most, however often the list tells of its end. */
export function onListEndReached(askForPage: () => void) {
  if (!isOpen) return;
  isOpen = false;
  askForPage();
}
