import type { TryingHandle } from './tryingHandle';

export function offerHandle(handle: TryingHandle, _page: string) {
  Object.assign(globalThis, { tolvek: handle });
}
