import { screen, userEvent } from '@testing-library/react-native';
import { getItemAsync } from 'expo-secure-store';
import { goHome, isAtRoute, openTab, PILAR, reads, shows, tap } from './walk';

test('a shop keeper looks around the home, and signs out from the menu', async () => {
  await goHome(PILAR);
  await shows('Mis ofertas');
  await reads('Surte ahora, paga después');

  await tap('Bebidas');
  await isAtRoute('CATEGORY_SEARCH');
  await tap('Regresar');
  await tap('Buscar en Tolvek');
  await tap('Cancelar');

  await openTab('Menú');
  await shows('Abarrotes Pilar');
  await tap('Cerrar sesión');
  await reads('¿Deseas cerrar sesión?');
  await userEvent.press(screen.getAllByRole('button', { name: 'Cerrar sesión' }).at(-1)!);
  await isAtRoute('WALKTHROUGH');
  expect(await getItemAsync('ACCESS_TOKEN')).toBeNull();
});
