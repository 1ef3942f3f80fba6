import { fireEvent, screen } from '@testing-library/react-native';
import {
  answer,
  backend,
  backKey,
  bodies,
  goHome,
  hold,
  isAndroid,
  isAtHome,
  isAtRoute,
  openScreen,
  press,
  reads,
  sent,
  shows,
  tap,
  together,
  type,
} from './walk';

/** Reaches the back end from outside the application. */
declare const wire: typeof fetch;

const wayBack = isAndroid ? backKey : 'Regresar';

async function openFullBasket() {
  const choice = { name: 'Fill the basket (then open it anew)', value: 'with tobacco, for SINTABACO' };
  await wire(`${backend.origin}/trying`, { method: 'POST', body: JSON.stringify(choice) });
  await openScreen(['BASKET_CHECKOUT']);
}

test('an order is placed as it was last pressed, at the price that its button names, and its code in front', async () => {
  await goHome();
  await openFullBasket();
  await tap(/Siguiente/);

  await tap(/Elige otro día/, 'radio');
  await shows('Selecciona la fecha de entrega');
  await together(press('12 de Junio 2026', 'radio'), 'Aceptar');
  await reads('Llega el 12 de Junio 2026');
  await tap(/TEGR790314AB1/, 'radio');
  await together(press(/Llega gratis/, 'radio'), /Siguiente/);
  await together(() => fireEvent(screen.getByLabelText('Solicitar factura'), 'valueChange', false), /Siguiente/);
  await tap(/Siguiente/);

  await tap('Ver cupones disponibles');
  await type('Cupón de descuento', 'SECRETO20');
  await together(press(/SINTABACO/, 'radio'), 'Aplicar');
  await reads('Cupón aplicado');
  screen.getByDisplayValue('SINTABACO');
  await together('Quitar cupón', /Siguiente/);
  await tap(/Siguiente/);

  await tap(/Paga en 15 días/, 'radio');
  await together(press('Paga contra entrega', 'radio'), /Confirmar pedido por/);
  await tap(/Confirmar pedido por/);
  await shows(/En proceso/);
  expect(bodies(/\/rosa\/propaga$/)).toEqual([]);
  const [order, ...others] = bodies('POST /v2/orders/') as { coupon?: object; fiscalData?: object }[];
  expect(order).toMatchObject({ paymentMethod: 'CASH', deliveryDate: new Date(2026, 5, 9, 7).getTime() });
  expect([order!.coupon, order!.fiscalData, others]).toEqual([undefined, undefined, []]);

  // The lender's code counts only in front, and then holds the screen.
  await tap('Finalizar');
  await isAtHome();
  await openFullBasket();
  await tap(/Siguiente/);
  await tap(/TEGR790314AB1/, 'radio');
  await tap(/Siguiente/);
  await shows('Resumen de la compra');
  await tap(/Siguiente/);
  const orderOnCredit = async () => {
    await tap(/Paga en 15 días/, 'radio');
    await tap(/Confirmar pedido por/);
    await shows('Confirma tu compra');
  };
  await orderOnCredit();
  await type('first-digit', '123');
  const last = screen.getByLabelText('fourth-digit');
  await together(() => fireEvent.changeText(last, '4'), wayBack);
  await shows('Selecciona un método de pago');
  expect(sent('/confirm')).toEqual([]);

  await orderOnCredit();
  backend.disturb('PUT /confirm', { status: 429 });
  await type('first-digit', '1234');
  await answer('Error desconocido');
  const { isAsked, release } = hold('PUT /confirm');
  await together('Reintentar', wayBack);
  await isAsked();
  await isAtRoute('FINAL_CHECKOUT_DETAILS');
  release();
  await shows(/En proceso/);
});
