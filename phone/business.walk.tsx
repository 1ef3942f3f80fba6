import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { isSigned } from '../local-backend/services/cardGateway';
import {
  backend,
  find,
  goHome,
  hold,
  isAndroid,
  isAtRoute,
  openScreen,
  pressBackKey,
  reads,
  sent,
  shows,
  tap,
  together,
  type,
  typeAndTap,
} from './walk';

test('a shop keeper looks at a sale, the account, the cards and the help, and moves the shop', async () => {
  await goHome();
  await openScreen(['HOME', 'MY_BUSINESS']);
  await tap(/Venta de Productos/);
  await reads('Método de pago');

  await openScreen(['HOME', 'HELP']);
  await tap('Preguntas frecuentes');
  await tap('¿Cómo uso un cupón?');
  await reads('Si tienes un código');
  await openScreen(['CONTACT_TOLVEK']);
  await shows('Ayúdanos a entender tu situación');

  await openScreen(['HOME', 'MY_ACCOUNT']);
  await tap(/Mis datos/);
  await reads('14 de Marzo 1979');
  await tap('Actualizar mis datos');
  await typeAndTap('Nombre(s)', 'Rosa María', 'Actualizar mis datos');
  await reads('Rosa María');
  await tap('Regresar');
  await tap(/Mi terminal/);
  await reads('123456100224466881');

  await openScreen(['HOME', 'MY_ACCOUNT', 'MY_CREDIT_CARDS']);
  await reads('**** **** **** 4821');
  await tap(/Agregar nueva tarjeta/);
  const { newSource } = await find(() => screen.UNSAFE_getByType('RNCWebView' as never).props);
  expect(newSource).toMatchObject({ method: 'POST', uri: `${backend.origin}/card-gateway/token/create` });
  expect(isSigned(new URLSearchParams(newSource.body))).toBe(true);

  await openScreen(['HOME', 'MY_ACCOUNT', 'MY_BUSINESS_INFORMATION']);
  const location = jest.requireMock<typeof import('expo-location')>('expo-location');
  const unasked = { status: 'undetermined', canAskAgain: true } as never;
  const refused = { status: 'denied', canAskAgain: false } as never;
  const held = jest.spyOn(location, 'getForegroundPermissionsAsync').mockResolvedValue(unasked);
  const ask = jest.spyOn(location, 'requestForegroundPermissionsAsync').mockResolvedValue(refused);
  const listen = jest.spyOn(AppState, 'addEventListener');
  const settings = jest.spyOn(Linking, isAndroid ? 'openSettings' : 'openURL').mockResolvedValue(undefined as never);
  await tap('Cambiar la dirección');
  await tap('Permitir servicios de ubicación');
  await find(() => expect(ask).toHaveBeenCalledTimes(1));
  // From now on the phone refuses by itself.
  held.mockResolvedValue(refused);
  await tap('Permitir servicios de ubicación');
  await find(() => expect(settings).toHaveBeenCalledTimes(1));
  held.mockRestore();
  for (const state of ['background', 'active'] as const) {
    await act(async () => listen.mock.calls.forEach(([event, tell]) => event === 'change' && tell(state)));
  }

  await tap('Ingresar manualmente');
  const search = 'Ingresa una dirección';
  await type(search, 'jazmin 128');
  await tap(/Jazmín 128/);
  await typeAndTap(search, 'jazmin 12', 'Confirmar ubicación');
  await tap(/Jazmín 128/);
  await tap('Confirmar ubicación');
  await type('No.exterior / local', '76');
  const [leave] = screen.getAllByRole('button', { name: 'Regresar' }).slice(-1);
  await together('Actualizar', () => fireEvent.press(leave!));
  await isAtRoute('INPUT_SOURCE');
  await tap('Confirmar ubicación');
  await type('No.exterior / local', '77');
  const update = hold('PATCH /shop-address');
  await tap('Actualizar');
  await shows('Falta un poco');
  await pressBackKey();
  await isAtRoute('PROCESSING');
  update.release();
  await isAtRoute('DETAIL');
  await reads(', 77, ');
  expect(sent('/shop-address')).toHaveLength(1);
});
