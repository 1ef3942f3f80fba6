import type { Category, CategoryName, Subcategory } from '../src/domain/marketplace/Category';
import { computeManyDisplayUnit, computeSingleDisplayUnit } from '../src/domain/marketplace/displayUnits';
import { unitSummaryOfProduct } from '../src/domain/marketplace/priceSummaries';
import type { Brand, ProductDto, ProductLocation, ProductPrices, TaxType } from '../src/domain/marketplace/Product';
import { SAMPLE_LOCATION_ID } from './accounts';
import { sampleId } from './ids';
import { pictureAddress } from './drawings';
import { brandNames, categoryNames, shelvesOf, type Shelf } from './shelves';

/** Each brand with the category that it belongs to. */
export const sampleBrands = (): { categoryName: CategoryName; brand: Brand }[] =>
  categoryNames
    .flatMap((categoryName) => brandNames[categoryName].map((name) => ({ categoryName, name })))
    .map(({ categoryName, name }, index) => ({
      categoryName,
      brand: {
        brandId: String(301 + index),
        name,
        images: [pictureAddress('brand', { name })],
        isListable: true,
        order: index + 1,
      },
    }));

export const sampleCategories = (): Category[] =>
  categoryNames.map((name, index) => ({
    categoryId: sampleId(1, index + 1),
    externalId: String(601 + index),
    name,
    imageUrl: pictureAddress('category', { name }),
    order: index + 1,
    productsTotal: shelvesOf(name).reduce((sum, { things, sizes }) => sum + things.length * sizes.length, 0),
  }));

/** What one unit costs at one warehouse. Some products are on offer. */
function prices(centsBeforeTaxes: number, rates: Shelf['taxes'], percentOff: number): ProductPrices {
  const taxes = rates.map(([type, rate]) => ({ taxType: type as TaxType, description: type, rate }));
  const withTaxes = (priceBeforeTaxes: number) =>
    unitSummaryOfProduct(taxes, { prices: { priceBeforeTaxes } as ProductPrices }).priceAfterTaxes;
  const priceBeforeTaxes = Math.round((centsBeforeTaxes * (100 - percentOff)) / 100);
  const priceAfterTaxes = withTaxes(priceBeforeTaxes);
  return {
    priceBeforeTaxes,
    priceAfterTaxes,
    // Shops round to half a peso.
    sellingPrice: Math.ceil((withTaxes(centsBeforeTaxes) * 1.22) / 50) * 50,
    oldPrice: percentOff && withTaxes(centsBeforeTaxes),
    discountRate: percentOff ? String(percentOff) : '',
    taxes,
  };
}

/** Most products are well stocked, some are down to one pack, some sold out. */
function location(locationId: string, name: string, number: number, displaySize: number, unitPrices: ProductPrices) {
  const packs = number % 23 === 7 ? 0 : number % 19 === 5 ? 1 : 4 + ((number * 7) % 40);
  const optimalStock = displaySize * 2;
  const quantityAvailable = optimalStock + displaySize * packs;
  const cost = Math.round(unitPrices.priceBeforeTaxes * 0.9);
  return {
    locationId,
    name,
    cost,
    quantityAvailable,
    quantityCommitted: 0,
    quantityOnHand: quantityAvailable,
    optimalStock,
    totalValue: cost * quantityAvailable,
    prices: unitPrices,
    isNewRelease: number % 25 === 11,
  } satisfies ProductLocation;
}

const CREATED = Date.UTC(2024, 0, 15, 16);

interface Terms extends Pick<Shelf, 'minimum' | 'unit' | 'taxes'> {
  centsBeforeTaxes: number;
  percentOff: number;
}

function product(
  number: number,
  shown: Pick<ProductDto, 'name' | 'description' | 'images' | 'categories'>,
  brand: Brand,
  { minimum, unit, taxes, centsBeforeTaxes, percentOff }: Terms,
): ProductDto {
  const unitPrices = prices(centsBeforeTaxes, taxes, percentOff);
  return {
    productId: sampleId(2, number),
    externalId: String(41000 + number),
    hash: '',
    ...shown,
    brands: { mainBrand: brand },
    vendor: { vendorId: brand.brandId, name: brand.name },
    locations: [
      location(SAMPLE_LOCATION_ID, 'Monterrey', number, minimum, unitPrices),
      location('28', 'Puebla', number + 9, minimum, unitPrices),
    ],
    isActive: true,
    displaySize: minimum,
    displayEquivalence: unit,
    customerPieces: Number(/con (\d+)/.exec(unit)?.[1] ?? 1),
    singleDisplayUnit: computeSingleDisplayUnit(unit),
    manyDisplayUnit: computeManyDisplayUnit(unit),
    createdAt: CREATED,
    updatedAt: CREATED,
  };
}

/** The six products of one shelf. The brands of a category take turns. */
const productsOn = (shelf: Shelf, firstNumber: number, brands: Brand[], categories: ProductDto['categories']) =>
  shelf.things
    .flatMap((thing, index) => shelf.sizes.map(([size, pesos]) => ({ thing, index, size, pesos })))
    .map(({ thing, index, size, pesos }, position) => {
      const number = firstNumber + position;
      const brand = brands[(index + Math.floor(number / 6)) % brands.length]!;
      const unit = /\d/.test(shelf.unit) ? shelf.unit : `${shelf.unit} ${size}`;
      const drawn = { shape: shelf.shape, brand: brand.name, thing, size };
      return product(
        number,
        {
          name: `${thing} ${brand.name} ${size}`,
          description: `${thing} ${brand.name}. ${unit}.`,
          images: { mainImage: pictureAddress('product', drawn), secondaryImages: [pictureAddress('pack', drawn)] },
          categories,
        },
        brand,
        {
          ...shelf,
          unit,
          centsBeforeTaxes: Math.round(pesos * (100 + index * 3)),
          percentOff: number % 7 === 4 ? 10 + (number % 3) * 5 : 0,
        },
      );
    });

/** The whole catalogue, new at each call. */
export function sampleCatalogue() {
  const categories = sampleCategories();
  const brands = sampleBrands();
  const subcategories: Subcategory[] = [];
  const products: ProductDto[] = [];

  for (const category of categories) {
    const ownBrands = brands.filter(({ categoryName }) => categoryName === category.name).map(({ brand }) => brand);
    for (const shelf of shelvesOf(category.name)) {
      const number = subcategories.length + 1;
      const subcategory = {
        subcategoryId: sampleId(3, number),
        categoryId: category.categoryId,
        externalId: String(700 + number),
        name: shelf.name,
      };
      const place = { mainCategory: category, subCategories: [subcategory] };
      subcategories.push(subcategory);
      products.push(...productsOn(shelf, products.length + 1, ownBrands, place));
    }
  }
  return { categories, subcategories, brands, products };
}

/** By account, the products' ids in the ERP. */
export const sampleFavorites: Record<string, string[]> = { rosa: ['41004', '41055', '41098'] };

/** The marketplace sells its own card terminal too, outside its shelves. */
export const sampleTerminal = (): ProductDto =>
  product(
    999,
    {
      name: 'Terminal Tolvek TPV',
      description: 'Terminal para cobrar con tarjeta de chip y sin contacto.',
      images: {
        mainImage: pictureAddress('product', { shape: 'terminal', brand: 'Tolvek', thing: 'Terminal', size: 'TPV' }),
        secondaryImages: [],
      },
      categories: { mainCategory: sampleCategories().find(({ name }) => name === 'HOME_CARE')!, subCategories: [] },
    },
    { brandId: '300', name: 'Tolvek', images: [], isListable: false, order: 0 },
    { minimum: 1, unit: 'Pieza', taxes: [['IVA', 16]], centsBeforeTaxes: 86034, percentOff: 50 },
  );

/** What the sample basket holds; it stands on no shelf. */
export function sampleEnergyDrink(): ProductDto {
  const drawn = { shape: 'can', brand: 'Lunareja', thing: 'Energética', size: '473 ml' };
  const drink = product(
    998,
    {
      name: 'Energética Lunareja 473 ml',
      description: 'Bebida energética con gas.',
      images: { mainImage: pictureAddress('product', drawn), secondaryImages: [] },
      categories: { mainCategory: sampleCategories().find(({ name }) => name === 'DRINKS')!, subCategories: [] },
    },
    sampleBrands().find(({ brand }) => brand.name === drawn.brand)!.brand,
    { minimum: 4, unit: 'Caja con 4 latas', taxes: [['IVA', 16]], centsBeforeTaxes: 2597, percentOff: 0 },
  );
  const home = drink.locations[0]!;
  const stock = { quantityAvailable: 3748, quantityOnHand: 3748, optimalStock: 100 };
  return { ...drink, locations: [{ ...home, ...stock, prices: { ...home.prices, sellingPrice: 3900 } }] };
}
