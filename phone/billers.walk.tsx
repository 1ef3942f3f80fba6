import { goHome, openScreen, reads, scan, sent, shows, tap } from './walk';

test('a scanned bill is sold for cash', async () => {
  await goHome();
  await openScreen(['SELL_BILLER'], { category: 'UTILITY', screen: 'CASH_OR_CARD' });
  for (const name of ['En efectivo', 'Internet y Televisión', 'TotalPlay', 'Captura el código de referencia'])
    await tap(name);
  await reads('Escanea el código');
  await scan('01044102733551204');
  for (const name of ['Pagar $ 512.00 en efectivo', 'Sí, cobrar', '¡Listo! Ya he cobrado']) await tap(name);
  await shows('¡Pago exitoso!');
  expect(sent('/cash-transactions')).toHaveLength(1);
});
