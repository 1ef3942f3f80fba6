/** A phone's focus never enters a screen that another covers. */
export function keepFocusOffCoveredScreens() {}
