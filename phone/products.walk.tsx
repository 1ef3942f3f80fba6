import { catalogue } from '../local-backend/catalogue';
import { backend, find, goHome, openScreen, reads, sent, shows, tap } from './walk';

const openList = (route: string, params?: object) => openScreen(['HOME', 'MARKETPLACE', route], params);

test('a pack goes into the basket from a card and from the page of a product, and every list can be drawn', async () => {
  const { categories, products } = catalogue(backend.world);
  const water = products.find(({ name }) => name.startsWith('Agua natural'))!;
  await goHome();
  await openList('CATEGORY_SEARCH', { category: categories.find(({ name }) => name === 'DRINKS') });
  await tap(`Agregar ${water.name}`);
  await reads('Ver carrito');

  await tap(new RegExp(`^${water.name}`));
  await shows('Ganancia por pieza');
  await tap('Add product');
  await find(() => expect(sent('/items')).toHaveLength(2));

  await openList('BRAND_SEARCH', { brandName: 'Burbujal' });
  await tap('Ordenar');
  await tap('Promociones', 'radio');
  await reads('Orden aplicado');
  await openList('OFFERS_SEARCH');
  await tap(/Filtrar por/);
  await shows('Tipo de producto');
  await openList('NEW_RELEASES');
  await tap('Abarrotes');
  await openList('ALL_BRANDS');
  await tap('Granalú');
  await openList('PRODUCT_SEARCH_MAIN');
  await shows('Realiza tu búsqueda');
  await openList('FAVORITES_SEARCH');
  await shows('Resultados de búsqueda');
});
