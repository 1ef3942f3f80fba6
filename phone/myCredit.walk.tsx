import { screen } from '@testing-library/react-native';
import { find, goBack, goHome, openScreen, reads, sent, tap, TOMAS, webPage } from './walk';

test('a shop opens the payment page, and its credit is read again on the way back', async () => {
  await goHome(TOMAS);
  await openScreen(['HOME', 'MY_CREDIT']);
  await tap('Pagos vencidos');
  await reads('Fecha de pago');
  await tap(/Iniciar proceso de pago/);
  await webPage.loads('https://lender.example/');
  expect(screen.queryByLabelText('Cargando')).toBeNull();
  // The library would log the address.
  await webPage.fails('https://lender.example/sign-in');
  await goBack();
  await find(() => expect(sent('/transaction/netsuite')).toHaveLength(10));
  await reads('VENCIDO');
});
