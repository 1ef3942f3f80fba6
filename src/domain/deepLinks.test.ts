import { decodeDeepLinkURL, DeepLinkType } from './deepLinks';

it.each([
  ['tolvekmxapp://category/690', { type: DeepLinkType.CATEGORY, params: { categoryId: '690' } }],
  ['https://any.example/category/690?from=mail', { type: DeepLinkType.CATEGORY, params: { categoryId: '690' } }],
  ['tolvekmxapp://ITEM/Ab1?x=2/more', { type: DeepLinkType.ITEM, params: { itemId: 'Ab1?x=2' } }],
  ['tolvekmxapp://promotions/', { type: DeepLinkType.PROMOTIONS }],
  ['tolvekmxapp://my_credit/ignored', { type: DeepLinkType.MY_CREDIT }],
])('%s leads somewhere', (url, link) => {
  expect(decodeDeepLinkURL(url)).toEqual(link);
});

it.each([
  ['', 'No URL provided on decodeDeepLinkURL'],
  ['tolvekmxapp://item', 'No deep link params provided on decodeDeepLinkURL'],
  ['tolvekmxapp://none/1', 'Invalid processDeepLinkType on decodeDeepLinkURL'],
  ['tolvekmxapp://shoes/1', 'Invalid deep link type: SHOES'],
  ['tolvekmxapp://constructor/1', 'Invalid deep link type: CONSTRUCTOR'],
  ['HTTPS://any.example/item/1', 'Invalid URL format provided on decodeDeepLinkURL'],
])('%s leads nowhere', (url, reason) => {
  expect(() => decodeDeepLinkURL(url)).toThrow(`Error while parsing deep link: ${reason}`);
});
