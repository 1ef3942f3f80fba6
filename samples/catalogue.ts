import type { Category, CategoryName, Subcategory } from '../src/domain/marketplace/Category';
import { computeManyDisplayUnit, computeSingleDisplayUnit } from '../src/domain/marketplace/displayUnits';
import { unitSummaryOfProduct } from '../src/domain/marketplace/priceSummaries';
import {
  productToProductDto,
  type Brand,
  type ProductDto,
  type ProductLocation,
  type ProductPrices,
  type TaxType,
} from '../src/domain/marketplace/Product';
import { SAMPLE_LOCATION_ID, SECOND_LOCATION_ID } from './accounts';
import { sampleId } from './ids';
import { pictureAddress } from './drawings';
import { getCategoriesFixture, getProductDetailFixture, getSubcategoriesFixture, type Whole } from './products';
import { brandNames, categoryNames, shelvesOf, type Shelf } from './shelves';

/* The marketplace of the local back end grows around the fixed records: what has one of their names has its id. */

const byName = <T extends { name: string }>(records: T[], name: string) => records.find((one) => one.name === name);

/** Each brand with the category that it belongs to. */
function sampleBrands(): { categoryName: CategoryName; brand: Brand }[] {
  return categoryNames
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
}

function sampleCategories(): Category[] {
  const fixed = getCategoriesFixture();
  return categoryNames.map((name, index) => ({
    categoryId: byName(fixed, name)?.categoryId ?? sampleId(1, index + 1),
    // The fixed ones share theirs, and a link to a category needs one of its own.
    externalId: String(601 + index),
    name,
    imageUrl: pictureAddress('category', { name }),
    order: index + 1,
    productsTotal: shelvesOf(name).reduce((sum, { things, sizes }) => sum + things.length * sizes.length, 0),
  }));
}

const afterTaxes = (priceBeforeTaxes: number, taxes: ProductPrices['taxes']) =>
  unitSummaryOfProduct(taxes, { prices: { priceBeforeTaxes } as ProductPrices }).priceAfterTaxes;

/** What one unit costs at one warehouse. Some products are on offer. */
function prices(centsBeforeTaxes: number, rates: Shelf['taxes'], percentOff: number): ProductPrices {
  const taxes = rates.map(([type, rate]) => ({ taxType: type as TaxType, description: type, rate }));
  const regular = afterTaxes(centsBeforeTaxes, taxes);
  const priceBeforeTaxes = Math.round((centsBeforeTaxes * (100 - percentOff)) / 100);
  return {
    priceBeforeTaxes,
    priceAfterTaxes: afterTaxes(priceBeforeTaxes, taxes),
    // Shops round to half a peso.
    sellingPrice: Math.ceil((regular * 1.22) / 50) * 50,
    oldPrice: percentOff && regular,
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
  /** At the second warehouse, where they differ. */
  inPuebla?: Pick<Terms, 'centsBeforeTaxes' | 'percentOff'>;
}

function product(
  number: number,
  shown: Pick<ProductDto, 'name' | 'description' | 'images' | 'categories'>,
  brand: Brand,
  { minimum, unit, taxes, centsBeforeTaxes, percentOff, inPuebla = { centsBeforeTaxes, percentOff } }: Terms,
): Whole<ProductDto> {
  return {
    productId: sampleId(2, number),
    externalId: String(41000 + number),
    hash: '',
    ...shown,
    brands: { mainBrand: brand },
    vendor: { vendorId: brand.brandId, name: brand.name },
    locations: [
      location(SAMPLE_LOCATION_ID, 'Monterrey', number, minimum, prices(centsBeforeTaxes, taxes, percentOff)),
      location(
        SECOND_LOCATION_ID,
        'Puebla',
        number + 9,
        minimum,
        prices(inPuebla.centsBeforeTaxes, taxes, inPuebla.percentOff),
      ),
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
          inPuebla: { centsBeforeTaxes: Math.round(pesos * (106 + index * 3)), percentOff: number % 9 === 2 ? 12 : 0 },
        },
      );
    });

/** The fixed product in the place of another, at the price that a basket will ask for it. */
function fixedProduct({ categories }: ProductDto): Whole<ProductDto> {
  const oats = getProductDetailFixture();
  const { locations } = oats;
  for (const { prices } of locations) prices.priceAfterTaxes = afterTaxes(prices.priceBeforeTaxes, prices.taxes);
  return { ...productToProductDto(oats), locations, categories };
}

/** The whole catalogue, new at each call. */
export function sampleCatalogue() {
  const categories = sampleCategories();
  const brands = sampleBrands();
  const subcategories: Subcategory[] = [];
  const products: Whole<ProductDto>[] = [];

  for (const category of categories) {
    const ownBrands = brands.filter(({ categoryName }) => categoryName === category.name).map(({ brand }) => brand);
    for (const shelf of shelvesOf(category.name)) {
      const number = subcategories.length + 1;
      const subcategory = {
        subcategoryId: sampleId(3, number),
        externalId: String(700 + number),
        name: shelf.name,
        ...byName(getSubcategoriesFixture(), shelf.name),
        categoryId: category.categoryId,
      };
      const place = { mainCategory: category, subCategories: [subcategory] };
      subcategories.push(subcategory);
      products.push(...productsOn(shelf, products.length + 1, ownBrands, place));
    }
  }
  const oats = products.map(({ name }) => name.startsWith('Avena')).lastIndexOf(true);
  products[oats] = fixedProduct(products[oats]!);
  return { categories, subcategories, brands, products };
}

/** By account, the products' ids in the ERP. */
export const sampleFavorites: Record<string, string[]> = { rosa: ['41004', '41055', '41098'] };

/** The marketplace sells its own card terminal too, outside its shelves. */
export const sampleTerminal = (): Whole<ProductDto> =>
  product(
    999,
    {
      name: 'Terminal Tolvek TPV',
      description: 'Terminal para cobrar con tarjeta de chip y sin contacto.',
      images: {
        mainImage: pictureAddress('product', { shape: 'terminal', brand: 'Tolvek', thing: 'Terminal', size: 'TPV' }),
        secondaryImages: [],
      },
      categories: { mainCategory: byName(sampleCategories(), 'HOME_CARE')!, subCategories: [] },
    },
    { brandId: '300', name: 'Tolvek', images: [], isListable: false, order: 0 },
    { minimum: 1, unit: 'Pieza', taxes: [['IVA', 16]], centsBeforeTaxes: 77414, percentOff: 50 },
  );
