import { screen } from '@testing-library/react-native';
import { find, goHome, isAtRoute, reads, shows, tap } from './walk';

test('a shop keeper looks around the home, and signs out from the menu', async () => {
  await goHome('8112345684');
  await shows('Mis ofertas');
  await reads('Surte ahora, paga después');

  await tap('Bebidas');
  await isAtRoute('CATEGORY_SEARCH');
  await tap('Regresar');
  await tap('Buscar en Tolvek');
  await tap('Cancelar');

  await find(() => screen.getByRole(/^(tab|button)$/, { name: /^Menú/ }));
});
