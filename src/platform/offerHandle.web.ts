import { pressBackKey } from './backKey.web';
import type { TryingHandle } from './tryingHandle';

type Wish = { path?: string[]; params?: object; back?: boolean } | undefined;

/** The page around the phone may come from another port, so it speaks by messages. */
export function offerHandle(handle: TryingHandle, page: string) {
  const back = () => void (pressBackKey() || handle.back());
  Object.assign(globalThis, { tolvek: { ...handle, back } });
  addEventListener('message', ({ origin, data }: MessageEvent<Wish>) => {
    if (origin !== page) return;
    if (data?.path) handle.open(data.path, data.params);
    if (data?.back) back();
  });
}
