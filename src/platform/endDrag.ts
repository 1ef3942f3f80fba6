/** A drag has ended. On a phone it has taken the touch from what it began on, so nothing is left to do. */
export function endDrag() {}
