const swallow = (event: Event) => event.stopPropagation();

/** A drag has ended. The browser would now click what moved along under the mouse. */
export function endDrag() {
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
