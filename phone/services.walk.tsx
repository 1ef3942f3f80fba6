import { Platform } from 'react-native';
import { backend, goHome, happens, isAtRoute, reads, scan, sent, shows, tap, type } from './walk';

const hasBackKey = Platform.OS === 'android';
const pressBackKey = () => happens('hardwareBackPress');
const goBack = () => (hasBackKey ? pressBackKey() : tap('Regresar'));

async function pick(field: RegExp, option = 'Aceptar', role?: string) {
  await tap(field, 'combobox');
  await tap(option, role);
}

test('a scanned bill is paid and a deposit registered, each once whatever the back key does', async () => {
  await goHome();
  await tap(/^Servicios y Recargas/, Platform.OS === 'ios' ? 'button' : 'tab');
  await tap('Servicios', 'tab');
  await tap('Luz');
  await tap(/^Luz Regiomontana/);
  await tap('Escanear código de barras');
  await scan('120455219876');
  await tap('Continuar');
  await tap(/^Confirmar pago por/);
  await shows('Cobrar en efectivo');
  if (hasBackKey) {
    // Until it is paid, the sale can be given up.
    await pressBackKey();
    await isAtRoute('SERVICE_AND_CHARGES_PAYMENT_DETAIL');
    await tap(/^Confirmar pago por/);
    await shows('Cobrar en efectivo');
  }
  backend.disturb('POST /transactions', { delay: 1500 });
  await tap('Continuar');
  await pressBackKey();
  await reads('Se completó exitosamente la transacción.');
  await pressBackKey();
  await tap('Compartir comprobante');
  await tap('Omitir y salir');
  await tap('Ver movimientos');
  await tap(/^Pago de Luz/);
  await tap('Ver comprobante');
  await reads('Total pagado');
  await goBack();
  await isAtRoute('SERVICE_AND_CHARGES_MOVEMENTS');
  await goBack();

  await tap('Recargar saldo');
  await tap('Ventanilla de sucursal bancaria');
  await tap('Registra tu depósito aquí');
  await pick(/Banco/, 'Banorte-7 Eleven', 'radio');
  await type('tienda', '0042');
  await type('Monto', '500');
  await pick(/Fecha de depósito/);
  await pick(/Hora de depósito/);
  await tap('Continuar');
  if (hasBackKey) {
    backend.disturb('POST /inform-accreditation', { status: 500 });
    await tap('Confirmar');
    await shows('¡Ups! Algo salió mal');
    await pressBackKey();
    await tap('Continuar');
  }
  await tap('Confirmar');
  await shows('se ha registrado');
  await (hasBackKey ? pressBackKey() : tap('Finalizar'));
  await isAtRoute('SERVICE_AND_CHARGES_MAIN_HOME');

  expect(sent('POST').filter((request) => /transactions$|accreditation$/.test(request))).toHaveLength(
    hasBackKey ? 3 : 2,
  );
});
