import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  backend,
  backKey,
  bodies,
  find,
  goBack,
  goHome,
  hold,
  isAndroid,
  isAtRoute,
  openTab,
  pick,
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

const button = (name: string | RegExp) => screen.getByRole('button', { name });

test('a scanned bill is paid and a deposit registered, each once whatever the back key does', async () => {
  await goHome();
  await openTab('Servicios y Recargas');
  await tap('Telcel');
  await tap(/^Recargas/);
  await tap(/^\$ 50/);
  for (const name of ['Número celular', 'Confirma el número celular']) await type(name, '8155550101');
  await typeAndTap('Número celular', '8155550102', 'Continuar');
  await reads('Los números ingresados no coinciden');
  for (const route of ['BILLERS', 'SUB_CATEGORIES', 'SERVICE_AND_CHARGES_MAIN_HOME']) {
    await goBack();
    await isAtRoute(route);
  }

  await tap('Servicios', 'tab');
  await tap('Cine');
  await tap(/^Cine Estrella/);
  // The second is touched while the first one's page is drawn.
  const offers = await find(() => [button(/\$100$/), button(/\$200$/)]);
  for (const offer of offers) await act(async () => fireEvent.press(offer));
  await reads('Confirmar pago por $ 200.00');
  for (const route of ['SERVICE_AND_CHARGES_BILLERS_GROUP', 'SERVICE_AND_CHARGES_ENTRETAINMENT_BILLERS']) {
    await goBack();
    await isAtRoute(route);
  }
  await goBack();

  await tap('Luz');
  await tap(/^Luz Regiomontana/);
  await tap('Escanear código de barras');
  await scan('120455211111');
  await typeAndTap('Código de barras o No. de servicio', '120455210987654321098765433333', 'Continuar');
  await type('Monto a pagar', '15');
  await reads('Confirmar pago por $ 25.00');
  await typeAndTap('Monto a pagar', '150', /^Confirmar pago por/);
  await shows('Cobrar en efectivo');
  await reads('$ 160.00');
  if (isAndroid) {
    // Until it is paid, the sale can be given up: a press that comes with the key pays nothing.
    await together(backKey, 'Continuar');
    await isAtRoute('SERVICE_AND_CHARGES_PAYMENT_DETAIL');
    await tap(/^Confirmar pago por/);
    await shows('Cobrar en efectivo');
  }
  const payment = hold('POST /transactions');
  await together('Continuar', backKey);
  await payment.isAsked();
  await pressBackKey();
  payment.release();
  await reads('Se completó exitosamente la transacción.');
  await pressBackKey();
  await tap('Compartir comprobante');
  await type('Ingrese el correo electrónico', 'rosa@tienda.co');
  await typeAndTap('Ingrese el correo electrónico', 'rosa@tienda.com.mx ', 'Enviar');
  await tap('Finalizar');
  expect(bodies('POST /send-receipt')).toMatchObject([{ email: 'rosa@tienda.com.mx' }]);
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
  await pick(/Fecha de depósito/, 'Aceptar');
  await pick(/Hora de depósito/, 'Aceptar');
  await tap('Continuar');
  if (isAndroid) {
    backend.disturb('POST /inform-accreditation', { status: 500 });
    await tap('Confirmar');
    await shows('¡Ups! Algo salió mal');
    await pressBackKey();
    await tap('Continuar');
  }
  await tap('Confirmar');
  await shows('se ha registrado');
  await (isAndroid ? pressBackKey() : tap('Finalizar'));
  await isAtRoute('SERVICE_AND_CHARGES_MAIN_HOME');

  expect(sent(/^POST .*(transactions|accreditation)$/)).toHaveLength(isAndroid ? 3 : 2);
  // The home's header read the basket, which no header here shows.
  expect(sent('GET /baskets')).toHaveLength(2);
});
