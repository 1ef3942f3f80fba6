/** What a link opens, by the number that the links carry. */
export const DeepLinkType = {
  CATEGORY: 0,
  ITEM: 1,
  PROMOTIONS: 2,
  BRANDS: 3,
  SUBCATEGORY: 4,
  CUSTOMSECTION: 5,
  NONE: 6,
  CREDIT_ONBOARDING: 7,
  MY_CREDIT: 8,
  FINTECH_ONBOARDING: 9,
  ADD_FOUNDS: 10,
} as const;
export type DeepLinkType = (typeof DeepLinkType)[keyof typeof DeepLinkType];

export type DeepLinkParams = Partial<
  Record<'categoryId' | 'itemId' | 'brandId' | 'subcategoryId' | 'creditProvider', string>
>;

export type DeepLinkHandler = (type: DeepLinkType, params?: DeepLinkParams) => void;

export interface DeepLinking {
  setOnForegroundLinkHandler(handler: DeepLinkHandler): void;
  setOnShutdownOrBackgroundLinkHandler(handler: DeepLinkHandler): () => void;
  setDeepLinkHandler(handler: (address: string) => void): () => void;
  handleURL(url: string | null | undefined, handler: DeepLinkHandler): void;
}
