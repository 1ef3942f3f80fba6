import { anEmptyBasket, type Basket } from '../src/domain/marketplace/Basket';
import { productDtoToProduct } from '../src/domain/marketplace/Product';
import { SAMPLE_LOCATION_ID } from './accounts';
import { sampleEnergyDrink } from './catalogue';
import { totals } from './totals';

/* What the component catalogue shows in place of the baskets and orders services. */

export const FIXTURE_EMPTY_BASKET = anEmptyBasket();

const drink = sampleEnergyDrink();
const product = productDtoToProduct(drink);
const quantity = product.displaySize;

/** One pack, which is less than the smallest order. */
export const FIXTURE_BASKET_1: Basket = {
  ...FIXTURE_EMPTY_BASKET,
  basketItems: [{ product, quantity, createdAt: product.createdAt, updatedAt: product.updatedAt }],
  prices: totals([{ product: drink, quantity }], SAMPLE_LOCATION_ID),
};

/** An order's id in the ERP. */
export const TRANSACTION_ID = 'SO3144550';
