import { aLocation, somePrices } from '../../../samples/aProduct';
import {
  locationNameFromProductLocationsGivenUserLocationId,
  ProductLocationLogic,
  ProductPricesLogic,
  productPricesFromProductLocationsGivenUserLocationId,
} from './productAtLocation';

it.each([
  { what: 'the first that fits', locationId: '17', name: 'Monterrey', price: 100 },
  { what: 'nothing elsewhere', locationId: '99', name: '', price: 0 },
  { what: 'nothing before the location is known', locationId: undefined, name: '', price: 0 },
])('a product has the prices of the user’s warehouse: $what', ({ locationId, name, price }) => {
  const locations = [
    aLocation({ locationId: '5', name: 'Puebla' }),
    aLocation({ prices: somePrices({ priceAfterTaxes: 100 }) }),
    aLocation({ name: 'again', prices: somePrices({ priceAfterTaxes: 200 }) }),
  ];
  expect(productPricesFromProductLocationsGivenUserLocationId(locations, locationId).priceAfterTaxes).toBe(price);
  expect(locationNameFromProductLocationsGivenUserLocationId(locations, locationId)).toBe(name);
  expect(productPricesFromProductLocationsGivenUserLocationId(undefined, locationId)).toEqual({
    oldPrice: 0,
    priceAfterTaxes: 0,
    priceBeforeTaxes: 0,
    sellingPrice: 0,
    taxes: [],
    discountRate: '0',
  });
});

it.each([
  { quantityAvailable: 450, displaySize: 4, sellable: 348 },
  { quantityAvailable: 450, displaySize: undefined, sellable: 350 },
  { quantityAvailable: 100, displaySize: 1, sellable: 0 },
  { quantityAvailable: 103, displaySize: 4, sellable: 0 },
  { quantityAvailable: 80, displaySize: 4, sellable: 0 },
])('of $quantityAvailable units above a reserve of 100, $sellable are sold by $displaySize', (row) => {
  const location = aLocation({ quantityAvailable: row.quantityAvailable });
  expect(ProductLocationLogic.getRealQuantityAvailable(location, row.displaySize)).toBe(row.sellable);
});

it('sells all where no reserve is told', () => {
  const location = { ...aLocation({ quantityAvailable: 80 }), optimalStock: undefined! };
  expect(ProductLocationLogic.getRealQuantityAvailable(location, 4)).toBe(80);
});

it('charges every tax on the price before taxes', () => {
  const taxes = [
    { taxType: 'IVA' as const, description: '', rate: 5 },
    { taxType: 'IEPS' as const, description: '', rate: 2.5 },
  ];
  expect(ProductPricesLogic.getTaxesAmounts(somePrices({ taxes }), 2)).toEqual([
    { taxType: 'IVA', amount: 250 },
    { taxType: 'IEPS', amount: 125 },
  ]);
  expect(ProductLocationLogic.getRealQuantityAvailable(undefined)).toBe(0);
});
