import type { DeepLinkParams, DeepLinkType } from '@/domain/deepLinks';

export type DeepLinkHandler = (type: DeepLinkType, params?: DeepLinkParams) => void;

export interface DeepLinking {
  /** The link that opened the application; only the first call in a run has an effect. */
  setOnForegroundLinkHandler(handler: DeepLinkHandler): void;
  /** Links that arrive while the application runs, for one handler at a time. Returns what ends that. */
  setOnShutdownOrBackgroundLinkHandler(handler: DeepLinkHandler): () => void;
  /** Links of campaigns, as addresses. */
  setDeepLinkHandler(handler: (address: string) => void): () => void;
  handleURL(url: string | null | undefined, handler: DeepLinkHandler): void;
}
