/** A browser's text field lets the tap that brings it the focus pass on to the views around it. */
export const isTextField = (target: unknown) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
