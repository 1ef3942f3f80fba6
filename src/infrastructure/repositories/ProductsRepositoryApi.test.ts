/*
 * Checks the products repository against a simulated network, from the request line that goes out
 * to the value the caller gets. A table drives most of it: each row holds a call, the request it
 * must cause, the answer and the expected result. Two further tests cover what a table row cannot:
 * results taken from the HTTP status, and the error types that refusals and a lost connection turn
 * into. The network helper hands out its answers in the order given, so the calls in those tests
 * must keep that order.
 */
import { NetworkError, ProductNotFoundError } from '@/domain/errors';
import { aProduct } from '../../../samples/aProduct';
import { productToProductDto } from '@/domain/marketplace/Product';
import { answering, lost, refusal, signedInAs, success } from '@/testing/answering';
import { HttpFailure } from '../http/failures';
import { ProductsRepositoryApi } from './ProductsRepositoryApi';

const product = aProduct('1');
/**
 * The wire form is derived from the sample, so a row that answers with wire and expects product
 * checks that the repository maps it back without loss.
 */
const wire = productToProductDto(product);
const page = { skip: 10, limit: 10, total: 11 };
const brand = { brandId: '1', name: 'Lunareja', isListable: true, order: 1 };

/** What goes out, what comes back, and what the caller gets. */
const exchanges: {
  /**
   * The result is unknown because the rows call methods with different return types; the runner
   * awaits whatever comes back.
   */
  asks: (client: ProductsRepositoryApi) => unknown;
  sent: string;
  answer: unknown;
  gives?: unknown;
}[] = [
  {
    // Filters that were not given must not appear in the address at all, not even as empty
    // parameters.
    asks: (client) => client.fetchProducts({ categoryName: 'DRINKS' }),
    sent: 'GET /products?categoryName=DRINKS',
    answer: { ...page, products: [wire] },
    gives: { ...page, products: [product] },
  },
  {
    // The caller's names differ from those on the wire: query becomes name, offset becomes skip
    // and numberOfItems becomes limit. The sorted flag is not passed in; it follows from sort
    // being present. An offset of 0 must still be sent.
    asks: (client) =>
      client.fetchProducts({ query: 'té frío', sort: 'ASC', offset: 0, numberOfItems: 10, searchByKeyword: true }),
    sent: 'GET /products?name=t%C3%A9%20fr%C3%ADo&sort=ASC&skip=0&limit=10&sorted=true&searchByKeyword=true',
    answer: { ...page, products: [] },
  },
  {
    // The answer gives skip as the text '10' and the caller must get the number 10. An empty
    // categoryName is sent as it is, unlike one left undefined.
    asks: (client) =>
      client.fetchOffers({ sort: 'PRICE', offset: 10, numberOfItems: 10, locationId: 17, categoryName: '' }),
    sent: 'GET /product-offers?sort=PRICE&limit=10&skip=10&locationId=17&categoryName=',
    answer: { ...page, skip: '10', products: [wire] },
    gives: { ...page, products: [product] },
  },
  {
    // The request asks for offset 0 but the answer says skip 10, and 10 is expected: what the
    // service reports wins over what was asked. Extra fields such as customSectionName are kept.
    asks: (client) => client.fetchCustomSection({ offset: 0 }),
    sent: 'GET /custom-section/products?skip=0',
    answer: { ...page, products: [wire], customSectionName: 'Verano' },
    gives: { ...page, products: [product], customSectionName: 'Verano' },
  },
  {
    // Only the products are passed on here; the additional field in the answer must be dropped.
    asks: (client) => client.fetchNewReleases(),
    sent: 'GET /products/new-release',
    answer: { products: [wire], more: 1 },
    gives: { products: [product] },
  },
  {
    // createdAt is set on the answer, and the result must still equal the sample product.
    asks: (client) => client.fetchProductDetails('a b'),
    sent: 'GET /products/a b',
    answer: { ...wire, createdAt: '2024-01-15T16:00:00.000Z' },
    gives: product,
  },
  {
    asks: (client) => client.fetchProductDetails('1', true),
    sent: 'GET /products/netsuite/1',
    answer: wire,
    gives: product,
  },
  { asks: (client) => client.fetchGetTpv(), sent: 'GET /products/get-tpv/', answer: wire, gives: product },
  {
    asks: (client) => client.fetchProductsBatch({ productIds: ['1', '2', '3'] }),
    sent: 'GET /products/batch?productIds=1,2,3',
    answer: { productsFound: [wire], productIdsNotFound: ['2', '3'] },
    gives: { productsFound: [product], productIdsNotFound: ['2', '3'] },
  },
  {
    // A false flag is sent as text instead of being left out like an undefined one.
    asks: (client) => client.fetchCategories({ onlyOffers: false }),
    sent: 'GET /api/v1/categories?onlyOffers=false',
    answer: [],
  },
  {
    asks: (client) => client.fetchCategory({ subcategoryId: '710' }),
    sent: 'GET /subcategories/netsuite/710/category',
    answer: {},
  },
  {
    asks: (client) => client.fetchSubcategories({ externalCategoryId: '602' }),
    sent: 'GET /categories/netsuite/602/subcategory',
    answer: [],
  },
  {
    asks: (client) => client.fetchBrand({ externalId: '301' }),
    sent: 'GET /products/brands/netsuite/301',
    answer: brand,
  },
  { asks: (client) => client.fetchBrands({ limit: 5 }), sent: 'GET /api/v1/brands/shopkeepers?limit=5', answer: {} },
  {
    // The first image becomes imageUrl, an empty list gives an empty string, and the images
    // themselves do not reach the caller.
    asks: (client) => client.fetchHomeBrands(),
    sent: 'GET /v2/brands/shopkeepers',
    answer: {
      brands: [
        { ...brand, images: ['a.png', 'b.png'] },
        { ...brand, images: [] },
      ],
    },
    gives: {
      brands: [
        { ...brand, imageUrl: 'a.png' },
        { ...brand, imageUrl: '' },
      ],
    },
  },
  {
    // Covers two repairs at once: a textual skip becomes a number, and a missing list of
    // categories becomes an empty one.
    asks: (client) => client.fetchCategoryGroupedBrands({ limit: 1, skip: 0 }),
    sent: 'GET /products/brands/categories?limit=1&skip=0',
    answer: { total: 3, skip: '0' },
    gives: { total: 3, skip: 0, categories: [] },
  },
  {
    asks: (client) => client.fetchShouldShowNewReleasesBanner(),
    sent: 'GET /banners/products/new-release',
    answer: {},
  },
  {
    // The favourite '1' comes twice and collapses into one key, since the result is a lookup table
    // and not a list.
    asks: (client) => client.fetchFavorites(),
    sent: 'GET /products/v1/favorites',
    answer: { favorites: [{ productExternalId: '1' }, { productExternalId: '2' }, { productExternalId: '1' }] },
    gives: { 1: true, 2: true },
  },
];

// A row without gives expects the answer to come through unchanged.
it.each(exchanges)('$sent', async ({ asks, sent, answer, gives = answer }) => {
  const network = answering(success(answer));
  expect(await asks(new ProductsRepositoryApi(signedInAs('rosa')))).toEqual(gives);
  // Comparing the whole list also proves that one call causes exactly one request, and that it
  // carries the session's token.
  expect(network.requests).toEqual([{ line: sent, authorization: 'Bearer a-token' }]);
});

it('tells by the status whether a favourite was new', async () => {
  const network = answering(success({}, 201), success({}));
  const client = new ProductsRepositoryApi(signedInAs('rosa'));
  // The two answers are used up in order: 201 for the addition, then 200 for the removal.
  expect(await client.addFavorite({ productExternalId: '41001' })).toBe(201);
  expect(await client.deleteFavorite({ productExternalId: '41001' })).toBe(200);
  expect(network.sent).toEqual(['POST /products/v1/favorites', 'DELETE /products/v1/favorites/41001']);
  expect(network.requests[0]!.body).toEqual({ productExternalId: '41001' });
});

it('fails with the error of the code, but for the older version of the service', async () => {
  // The first and third answers are the same refusal. It becomes a ProductNotFoundError through
  // the main client, but stays an HttpFailure through the older service's client, which
  // fetchCategory uses.
  answering(refusal('PRODUCT_NOT_FOUND', { status: 404 }), lost, refusal('PRODUCT_NOT_FOUND', { status: 404 }));
  const client = new ProductsRepositoryApi(signedInAs('rosa'));
  await expect(client.fetchProductDetails('1')).rejects.toThrow(ProductNotFoundError);
  await expect(client.fetchProductDetails('1')).rejects.toThrow(NetworkError);
  await expect(client.fetchCategory({ subcategoryId: '1' })).rejects.toThrow(HttpFailure);
});
