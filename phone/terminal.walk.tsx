import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking, NativeModules, PermissionsAndroid } from 'react-native';
import {
  answer,
  backKey,
  bodies,
  find,
  goHome,
  happens,
  isAndroid,
  isAtRoute,
  nativeCalls,
  openTab,
  pressBackKey,
  reads,
  sent,
  shows,
  tap,
  together,
} from './walk';

/** A build that has the reader's kit: the walk itself says what the reader tells. */
const kit = Object.fromEntries(
  'startModule scanDevices connectToDevice disconnectDevice getDeviceInfo startTransaction stopTransaction signVoucher addListener removeListeners'
    .split(' ')
    .map((name) => [name, jest.fn(async () => undefined)]),
);
Object.defineProperty(NativeModules, 'PragaModule', { value: kit });

const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();

const isAsked = (name: string, times = 1) => find(() => expect(kit[name]).toHaveBeenCalledTimes(times));
const noDialog = (text: RegExp) => find(() => expect(screen.queryByText(text)).toBeNull());

async function confirmCharge() {
  await tap('Continuar');
  await noDialog(/Procederemos/);
}

test('a shop pairs the kit of its phone, goes back from one charge and has the next one signed', async () => {
  await goHome();
  let isLocated = !isAndroid;
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => isLocated || !/LOCATION/.test(name));
  // Android 12 drops a question for the precise location alone.
  const alone = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');
  const inOne = jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async (names) => {
    isLocated = true;
    return Object.fromEntries(names.map((name) => [name, 'granted'])) as never;
  });
  await openTab('Cobrar');
  if (isAndroid) await tap('Permitir');
  await noDialog(/Permisos de conexión/);
  expect(settings).not.toHaveBeenCalled();
  alone.mockRestore();
  inOne.mockRestore();
  await reads('Conectar mi Terminal');
  expect(kit.startModule).toHaveBeenCalledWith(expect.objectContaining({ businessID: 4700, environment: 'DEV' }));

  await find(() => expect(nativeCalls).toContainEqual(['BleManager.checkState']));
  // An iPhone whose owner has refused Bluetooth to the application tells this for good.
  await happens('BleManager.onDidUpdateState', { state: isAndroid ? 'off' : 'unauthorized' });
  await openTab('Comprar');
  await openTab('Cobrar');
  await tap('Encender');
  if (isAndroid) await find(() => expect(nativeCalls).toContainEqual(['BleManager.enableBluetooth']));
  else expect(settings).toHaveBeenCalledTimes(1);
  await happens('BleManager.onDidUpdateState', { state: 'on' });
  await noDialog(/Configura tu dispositivo/);

  await tap(/Conectar mi Terminal/);
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValueOnce({} as never);
  await tap('Continuar');
  // Only Android asks for permissions here: refused at first, then given.
  if (isAndroid) await tap('Encender el bluetooth del móvil');
  await isAsked('scanDevices');
  await happens('onDeviceDiscovered', { devices: [{ name: 'Terminal 1', address: 'A1' }] });
  await noDialog(/Enciende tu Terminal/);
  await tap('Terminal 1', 'radio');
  await tap('Continuar');
  await happens('onDeviceConnected', { connected: true });
  await happens('onReturnDeviceInfo', { serialNumber: 'S1', modelDevice: 'M', levelBattery: '80%' });
  await tap('Terminar');
  await reads('80 % - Conectado');

  await happens('onDeviceConnected', { connected: false });
  await reads('Conectar mi Terminal');
  await happens('onDeviceConnected', { connected: true });
  await isAsked('getDeviceInfo', 2);
  await happens('onReturnDeviceInfo', { serialNumber: 'S1', modelDevice: 'M', levelBattery: '79%' });
  await reads('79 % - Conectado');
  await happens('onReturnDeviceInfo', { serialNumber: 'S1', modelDevice: 'M', levelBattery: '79%' });

  await tap('1');
  await together('5', '0', 'Agregar monto', 'Agregar monto', '5');
  await reads('Cobrar $1.50');
  await together(() => fireEvent(screen.getByRole('button', { name: 'Borrar dígito' }), 'longPress'), '2');
  await reads('Cobrar $0.02');
  await together('0', '0', '0');
  await together('Cobrar $20.00', '0', 'Agregar monto');
  await confirmCharge();
  await isAsked('startTransaction');
  expect(kit.startTransaction).toHaveBeenLastCalledWith('20', expect.anything(), '0');
  await happens('onReturnStatusTransaction', { status: 'WAITING_PIN' });
  await shows('Ingresar NIP');
  if (isAndroid) await pressBackKey();
  else await happens('onCancelTPVTransaction');
  await isAtRoute('CHARGE');
  await isAsked('stopTransaction', isAndroid ? 1 : 0);

  await tap('Cobrar $20.00');
  await confirmCharge();
  await isAsked('startTransaction', 2);
  await happens('onReturnStatusTransaction', { status: 'TRANSACTION_DECLINED' });
  // Whoever goes back at once leaves no new attempt behind.
  await together('Reintentar', isAndroid ? backKey : 'Cancelar');
  await isAtRoute('CHARGE');

  if (isAndroid) {
    let stop!: () => void;
    kit.stopTransaction!.mockReturnValueOnce(new Promise<undefined>((resolve) => (stop = () => resolve(undefined))));
    await tap('Cobrar $20.00');
    await confirmCharge();
    await isAsked('startTransaction', 3);
    await pressBackKey();
    await happens('onReturnStatusTransaction', { status: 'TRANSACTION_DECLINED' });
    await reads('Reintentar');
    // The screen is about to go back by itself when the key is pressed again.
    await act(async () => {
      stop();
      await new Promise(setImmediate);
      backKey();
    });
    await isAtRoute('CHARGE');
  }
  const charges = isAndroid ? 3 : 2;

  // The reader has left without a word, and this kit refuses nothing. A back key that comes with an end leaves it to read.
  await tap('Cobrar $20.00');
  await confirmCharge();
  await isAsked('startTransaction', charges + 1);
  await act(async () => {
    DeviceEventEmitter.emit('onError');
    if (isAndroid) backKey();
  });
  await tap('Terminar');
  await reads('Conectar mi Terminal');
  await happens('onDeviceConnected', { connected: true });
  await happens('onReturnDeviceInfo', { serialNumber: 'S1', modelDevice: 'M', levelBattery: '78%' });
  await reads('78 % - Conectado');

  await together('0', 'Cobrar $20.00');
  await confirmCharge();
  await isAsked('startTransaction', charges + 2);
  expect(kit.startTransaction).toHaveBeenLastCalledWith('200', expect.anything(), '0');
  // Joined only after the charge: a reader that can't be joined is disconnected.
  await happens('onDeviceConnected', { connected: true });
  expect(kit.getDeviceInfo).toHaveBeenCalledTimes(4);
  await happens('onReturnCardInformation', { binCard: '4152' });
  await happens('onReturnTransactionResult', { approved: true, auth: '7', folio: '8', ccType: 'DEBITO/NOGAL/VISA' });
  await shows('deslice su dedo');
  await pressBackKey();
  const signed = isAndroid ? 'onSignedTransaction' : 'onPressContinueButton';
  const pad = screen.UNSAFE_root.findAll((view) => /^PragaSign/.test(view.type as string))[0]!;
  fireEvent(pad, signed, { nativeEvent: { sign: 'ink' } });
  await shows('Un momento');
  expect(kit.signVoucher!.mock.calls).toEqual(isAndroid ? [['8', 'ink']] : []);
  await act(async () => {
    if (isAndroid) DeviceEventEmitter.emit('onReturnSignVoucher', { signed: true });
    else pad.props.onUpdate({ nativeEvent: { signed: true } });
  });
  await shows('¡Pago exitoso!');

  await tap('Continuar');
  // A masked field hears the phone's own event.
  const phone = await find(() => screen.getByLabelText('Ingrese el número telefónico'));
  fireEvent(phone, 'change', { nativeEvent: { text: '8112345678' } });
  const email = await find(() => screen.getByLabelText('Ingrese el correo electrónico'));
  fireEvent.changeText(email, 'rosa@tienda');
  await tap('Enviar');
  await answer('No se reconoce el formato');
  // Keyboards add a blank behind a word that they complete.
  await together(() => fireEvent.changeText(email, 'rosa@tienda.example '), 'Enviar');
  await reads('rosa@tienda.example y un SMS');
  expect(sent('/transactions/products')).toHaveLength(1);
  expect(bodies('/receipts')).toEqual([
    { receiver: '81 1234 5678' },
    { receiver: 'rosa@tienda' },
    { receiver: 'rosa@tienda.example' },
  ]);
  expect(sent('/associate-tpv')).toHaveLength(3);
});
