import { Hono, type Context } from 'hono';
import type { Account } from '../../samples/accounts';
import { sampleFavorites } from '../../samples/catalogue';
import { sampleNewReleasesBanner } from '../../samples/notices';
import type { Whole } from '../../samples/products';
import type { ProductDto, ProductSortingMethod } from '../../src/domain/marketplace/Product';
import { productPricesFromProductLocationsGivenUserLocationId } from '../../src/domain/marketplace/productAtLocation';
import { catalogue, findProduct } from '../catalogue';
import { perAccount } from '../perAccount';
import { wholePictureAddresses } from '../pictures';
import { refusal } from '../refusal';
import { onlySignedIn, signedIn } from '../signedIn';
import type { World } from '../World';

/** The products' ids in the ERP. */
const favoritesOf = perAccount(({ id }) => new Set(sampleFavorites[id]));

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The catalogue as one account sees it. */
function viewOf({ locationId }: Account) {
  const priceOf = ({ locations }: ProductDto) =>
    productPricesFromProductLocationsGivenUserLocationId(locations, locationId);
  const byName = (a: ProductDto, b: ProductDto) => a.name.localeCompare(b.name, 'es');
  const byPrice = (a: ProductDto, b: ProductDto) => priceOf(a).priceAfterTaxes - priceOf(b).priceAfterTaxes;
  const isOnOffer = (product: ProductDto) => priceOf(product).oldPrice > 0;
  const orders: Record<ProductSortingMethod, (a: ProductDto, b: ProductDto) => number> = {
    ASC: byName,
    DESC: (a, b) => byName(b, a),
    PRICE: byPrice,
    PRICE_DESC: (a, b) => byPrice(b, a),
    OFFERS: (a, b) => Number(isOnOffer(b)) - Number(isOnOffer(a)) || byName(a, b),
  };
  return {
    isOnOffer,
    isNew: ({ locations }: Whole<ProductDto>) =>
      locations.some((location) => location.locationId === locationId && location.isNewRelease),
    /** A shelf of its own, with something of everything. */
    isInCustomSection: ({ externalId }: ProductDto) => Number(externalId) % 12 === 5,
    sorted: (products: ProductDto[], method?: string) =>
      method && method in orders ? [...products].sort(orders[method as ProductSortingMethod]) : products,
  };
}

/** The part of a list that the query asks for: all of it without a limit. */
function pageOf<T>(context: Context, all: T[]) {
  const skip = Number(context.req.query('skip') ?? 0);
  const limit = Number(context.req.query('limit') ?? all.length);
  return { items: all.slice(skip, skip + limit), skip, limit, total: all.length };
}

function productsPage(context: Context, products: ProductDto[]) {
  const { items, ...page } = pageOf(context, products);
  return { products: items, ...page };
}

/** The catalogue, and what each shop keeper likes of it. */
export function products(world: World) {
  const app = new Hono().use(wholePictureAddresses, onlySignedIn(world));
  const stock = catalogue(world);

  const inCategory = (categoryName?: string) => (product: ProductDto) =>
    !categoryName || product.categories.mainCategory?.name === categoryName;

  app.get('/products', (context) => {
    const account = signedIn(context, world);
    const {
      name = '',
      categoryName,
      subcategoryExternalId,
      brand,
      sort,
      searchByKeyword,
      onlyFavorites,
    } = context.req.query();
    const wanted = searchByKeyword === 'true' ? plain(name).split(/\s+/) : [plain(name)];
    const everything = name ? [...stock.products, stock.terminal] : stock.products;
    const found = everything.filter((product) => {
      const { mainBrand } = product.brands;
      const { subCategories } = product.categories;
      const words = plain([product.name, ...subCategories.map((subcategory) => subcategory.name)].join(' '));
      return (
        wanted.every((word) => words.includes(word)) &&
        inCategory(categoryName)(product) &&
        (!subcategoryExternalId || subCategories.some(({ externalId }) => externalId === subcategoryExternalId)) &&
        (!brand || plain(mainBrand.name) === plain(brand)) &&
        (onlyFavorites !== 'true' || favoritesOf(world, account).has(product.externalId))
      );
    });
    return context.json(productsPage(context, viewOf(account).sorted(found, sort)));
  });

  app.get('/product-offers', (context) => {
    const { isOnOffer, sorted } = viewOf(signedIn(context, world));
    const { categoryName, sort } = context.req.query();
    const found = stock.products.filter(isOnOffer).filter(inCategory(categoryName));
    return context.json(productsPage(context, sorted(found, sort)));
  });

  app.get('/custom-section/products', (context) => {
    const { isInCustomSection, sorted } = viewOf(signedIn(context, world));
    const { categoryName, sort } = context.req.query();
    const found = stock.products.filter(isInCustomSection).filter(inCategory(categoryName));
    return context.json({ ...productsPage(context, sorted(found, sort)), customSectionName: 'Lo que más se vende' });
  });

  app.get('/products/new-release', (context) => {
    const { isNew } = viewOf(signedIn(context, world));
    return context.json({ products: stock.products.filter(isNew) });
  });
  app.get('/banners/products/new-release', (context) => context.json(sampleNewReleasesBanner()));

  app.get('/products/v1/favorites', (context) => {
    const favorites = [...favoritesOf(world, signedIn(context, world))];
    return context.json({ favorites: favorites.map((productExternalId) => ({ productExternalId })) });
  });
  app.post('/products/v1/favorites', async (context) => {
    const { productExternalId } = await context.req.json<{ productExternalId: string }>();
    findProduct(world, ({ externalId }) => externalId === productExternalId);
    favoritesOf(world, signedIn(context, world)).add(productExternalId);
    return context.json({ productExternalId }, 201);
  });
  app.delete('/products/v1/favorites/:externalId', (context) => {
    favoritesOf(world, signedIn(context, world)).delete(context.req.param('externalId'));
    return context.json({});
  });

  app.get('/api/v1/categories', (context) => {
    const view = viewOf(signedIn(context, world));
    const { onlyOffers, customSection } = context.req.query();
    const shown = stock.products.filter(
      (product) =>
        (onlyOffers !== 'true' || view.isOnOffer(product)) &&
        (customSection !== 'true' || view.isInCustomSection(product)),
    );
    const counted = stock.categories.map((category) => ({
      ...category,
      productsTotal: shown.filter(inCategory(category.name)).length,
    }));
    return context.json(counted.filter(({ productsTotal }) => productsTotal > 0));
  });

  app.get('/api/v1/brands/shopkeepers', (context) => {
    const { items, ...page } = pageOf(context, stock.brands);
    return context.json({ brands: items.map(({ brand }) => brand), ...page });
  });
  app.get('/v2/brands/shopkeepers', (context) =>
    context.json({ brands: stock.brands.filter((_, index) => index % 4 === 0).map(({ brand }) => brand) }),
  );
  app.get('/products/brands/categories', (context) => {
    const { items, ...page } = pageOf(context, stock.brands);
    const categories = [...new Set(items.map(({ categoryName }) => categoryName))].map((categoryName) => ({
      categoryName,
      brands: items.filter((item) => item.categoryName === categoryName).map(({ brand }) => brand),
    }));
    return context.json({ categories, ...page });
  });
  app.get('/products/brands/netsuite/:id', (context) => {
    const found = stock.brands.find(({ brand }) => brand.brandId === context.req.param('id'));
    if (!found) throw refusal(404, 'BRAND_NOT_FOUND', 'Brand not found');
    return context.json(found.brand);
  });

  app.get('/products/batch', (context) => {
    const ids = (context.req.query('productIds') ?? '').split(',').filter(Boolean);
    const everything = [...stock.products, stock.terminal];
    const productsFound = ids.flatMap((id) => everything.filter(({ productId }) => productId === id));
    const productIdsNotFound = ids.filter((id) => !productsFound.some(({ productId }) => productId === id));
    return context.json({ productsFound, productIdsNotFound });
  });
  app.get('/products/get-tpv/', (context) => context.json(stock.terminal));
  app.get('/products/netsuite/:id', (context) =>
    context.json(findProduct(world, ({ externalId }) => externalId === context.req.param('id'))),
  );
  app.get('/products/:id', (context) =>
    context.json(findProduct(world, ({ productId }) => productId === context.req.param('id'))),
  );

  return app;
}
