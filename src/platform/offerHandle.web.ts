import type { TryingHandle } from './tryingHandle';

/** The page around the phone may come from another port, so it speaks by messages. */
export function offerHandle(handle: TryingHandle, page: string) {
  Object.assign(globalThis, { tolvek: handle });
  addEventListener('message', ({ origin, data }: MessageEvent<{ path?: string[]; params?: object } | undefined>) => {
    if (origin === page && data?.path) handle.open(data.path, data.params);
  });
}
