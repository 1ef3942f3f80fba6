export { default as categoryFallback } from './category.svg';
export { default as emptyBasket } from './empty-basket.svg';
