/** On a low screen the sheet gets the room that the wheels need; on a high one it sees to that itself. */
export function dateSheetHeight(screenHeight: number) {
  if (screenHeight < 600) return 0.85 * screenHeight;
  return screenHeight < 800 ? 0.7 * screenHeight : undefined;
}
