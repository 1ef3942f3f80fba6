import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { find, goBack, goHome, nativeCalls, openScreen, reads, sent, tap, TOMAS, webPage } from './walk';

test('a shop opens the payment page, and its credit is read again on the way back', async () => {
  await goHome(TOMAS);
  await openScreen(['HOME', 'MY_CREDIT']);
  await tap('Pagos vencidos');
  await reads('Fecha de pago');
  await tap(/Iniciar proceso de pago/);
  await webPage.loads('https://lender.example/');
  expect(screen.queryByLabelText('Cargando')).toBeNull();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  for (const url of ['https://lender.example/card', 'about:srcdoc', 'tel:8181818181']) await webPage.leadsTo(url);
  expect(open.mock.calls).toEqual([['tel:8181818181']]);
  const isLoaded = nativeCalls.filter(([name]) => name === 'RNCWebViewModule.shouldStartLoadWithLockIdentifier');
  expect(isLoaded.map(([, answer]) => answer)).toEqual([true, true, false]);
  // The library would log the address.
  await webPage.fails('https://lender.example/sign-in');
  await goBack();
  await find(() => expect(sent('/transaction/netsuite')).toHaveLength(10));
  await reads('VENCIDO');
});
