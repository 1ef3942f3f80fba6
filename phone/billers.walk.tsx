import { act, screen } from '@testing-library/react-native';
import {
  backKey,
  find,
  goHome,
  isAndroid,
  isAtHome,
  isAtRoute,
  openScreen,
  pressBackKey,
  reads,
  scan,
  sent,
  shows,
  tap,
  together,
  type,
  typeAndTap,
} from './walk';

declare const wire: typeof fetch;
// The reader that the back end plays is reached by `fetch`, whose native half is missing here.
globalThis.fetch = wire;

/** By Android's key; on an iPhone, what the end of a swipe does to the card of that route. */
async function leave(route: string) {
  if (isAndroid) return pressBackKey();
  const { props } = screen.UNSAFE_root.find(
    (view) => view.props.onCloseRoute && view.props.scene?.route.name === route,
  );
  return act(async () => props.onCloseRoute({ route: props.scene.route }));
}

async function continueFrom(dialog: RegExp) {
  await reads(dialog);
  await tap('Continuar');
  await find(() => expect(screen.queryByText(dialog)).toBeNull());
}

test('a scanned bill is sold for cash and a typed one by card; no way back finds either form again', async () => {
  await goHome();
  await openScreen(['SELL_BILLER'], { category: 'UTILITY', screen: 'CASH_OR_CARD' });
  for (const name of ['En efectivo', 'Internet y Televisión', 'TotalPlay', 'Captura el código de referencia'])
    await tap(name);
  await reads('Escanea el código');
  await scan('01044102733551204');
  for (const name of ['Pagar $ 512.00 en efectivo', 'Sí, cobrar']) await tap(name);
  // The sale holds its screen before that is drawn.
  await together('¡Listo! Ya he cobrado', backKey);
  await shows('¡Pago exitoso!');
  await pressBackKey();
  await isAtRoute('SUCCESSFUL_SELL');
  expect(sent('/cash-transactions')).toHaveLength(1);
  for (const name of ['Continuar', 'Omitir y salir']) await tap(name);
  await isAtHome();

  await openScreen(['HOME', 'MARKETPLACE', 'BILLER_SERVICES']);
  for (const name of ['Gas', 'Gas Lucero']) await tap(name);
  await type('Número de cuenta', '12345630');
  await typeAndTap('Número de cuenta', '12345620', 'Cobrar $ 267.00');
  expect(screen.queryByText('Sí, cobrar')).toBeNull();
  for (const name of ['Cobrar $ 232.00', 'Sí, cobrar']) await tap(name);
  await continueFrom(/Procederemos/);
  await continueFrom(/Enciende tu Terminal/);
  await tap('Terminal 4711', 'radio');
  for (const name of ['Continuar', 'Terminar']) await tap(name);
  await continueFrom(/Procederemos/);
  await shows('¡Pago exitoso!');
  await leave('PAYMENT_TPV');
  await isAtHome();
  await find(() => expect(screen.queryByText('Venta de Gas Lucero', { includeHiddenElements: true })).toBeNull());
  expect(sent('/card-transactions')).toHaveLength(1);
});
