import {
  backend,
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
  type,
} from './walk';

test('a scanned bill is paid and a deposit registered, each once whatever the back key does', async () => {
  await goHome();
  await openTab('Servicios y Recargas');
  await tap('Servicios', 'tab');
  await tap('Luz');
  await tap(/^Luz Regiomontana/);
  await tap('Escanear código de barras');
  await scan('120455219876');
  await tap('Continuar');
  await tap(/^Confirmar pago por/);
  await shows('Cobrar en efectivo');
  if (isAndroid) {
    // Until it is paid, the sale can be given up.
    await pressBackKey();
    await isAtRoute('SERVICE_AND_CHARGES_PAYMENT_DETAIL');
    await tap(/^Confirmar pago por/);
    await shows('Cobrar en efectivo');
  }
  const payment = hold('POST /transactions');
  await tap('Continuar');
  await payment.isAsked();
  await pressBackKey();
  payment.release();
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
