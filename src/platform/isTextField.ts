/** Whether a tap that arrives at a view was meant for a text field in it. A phone's text fields keep their taps. */
export const isTextField = (_target: unknown): boolean => false;
