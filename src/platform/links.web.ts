/** A browser opens no other addresses than the page's: `?link=` stands for the one that a phone would hand over. */
export const launchAddress = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

/** Walk-throughs send one with `dispatchEvent(new CustomEvent('link', { detail: address }))`. */
export function onAddress(handler: (address: string) => void) {
  const listen = (event: Event) => handler((event as CustomEvent<string>).detail);
  addEventListener('link', listen);
  return () => removeEventListener('link', listen);
}
