import { DeepLinkError } from './errors';

/** What a link opens, by the number that the links carry. */
export const DeepLinkType = {
  CATEGORY: 0,
  ITEM: 1,
  PROMOTIONS: 2,
  BRANDS: 3,
  SUBCATEGORY: 4,
  CUSTOMSECTION: 5,
  /** The absence of a link; no address stands for it. */
  NONE: 6,
  CREDIT_ONBOARDING: 7,
  MY_CREDIT: 8,
  FINTECH_ONBOARDING: 9,
  ADD_FOUNDS: 10,
} as const;
export type DeepLinkType = (typeof DeepLinkType)[keyof typeof DeepLinkType];

type ParamName = 'categoryId' | 'itemId' | 'brandId' | 'subcategoryId' | 'creditProvider';
export type DeepLinkParams = Partial<Record<ParamName, string>>;

export interface DeepLink {
  type: DeepLinkType;
  params?: DeepLinkParams;
}

/** The name under which each type keeps its parameter; the other types have none. */
const paramNames: Partial<Record<DeepLinkType, ParamName>> = {
  [DeepLinkType.CATEGORY]: 'categoryId',
  [DeepLinkType.ITEM]: 'itemId',
  [DeepLinkType.PROMOTIONS]: 'categoryId',
  [DeepLinkType.BRANDS]: 'brandId',
  [DeepLinkType.SUBCATEGORY]: 'subcategoryId',
  [DeepLinkType.CUSTOMSECTION]: 'categoryId',
  [DeepLinkType.CREDIT_ONBOARDING]: 'creditProvider',
};
const optional: DeepLinkType[] = [DeepLinkType.PROMOTIONS, DeepLinkType.CUSTOMSECTION];

const SCHEME = 'tolvekmxapp://';

/** Type and parameter, from an address in the application's own scheme or from a web address on any host. */
function piecesOf(url: string) {
  if (url.startsWith(SCHEME)) return url.slice(SCHEME.length).split('/');
  if (/^https?:\/\//.test(url)) return new URL(url).pathname.split('/').slice(1);
  throw new DeepLinkError('Invalid URL format provided on decodeDeepLinkURL');
}

export function decodeDeepLinkURL(url?: string | null): DeepLink {
  if (!url) throw new DeepLinkError('No URL provided on decodeDeepLinkURL');
  const [typeName = '', param] = piecesOf(url);
  const name = typeName.toUpperCase();
  if (!Object.hasOwn(DeepLinkType, name)) throw new DeepLinkError(`Invalid deep link type: ${name}`);

  const type = DeepLinkType[name as keyof typeof DeepLinkType];
  if (type === DeepLinkType.NONE) throw new DeepLinkError('Invalid processDeepLinkType on decodeDeepLinkURL');

  const paramName = paramNames[type];
  if (!paramName) return { type };
  if (param) return { type, params: { [paramName]: param } };
  if (optional.includes(type)) return { type };
  throw new DeepLinkError('No deep link params provided on decodeDeepLinkURL');
}
