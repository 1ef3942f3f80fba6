import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import {
  answer,
  backend,
  bodies,
  find,
  goHome,
  hold,
  isAndroid,
  isAtHome,
  isAtRoute,
  openScreen,
  reads,
  sent,
  shows,
  tap,
  type,
} from './walk';

/** Reaches the back end from outside the application. */
declare const wire: typeof fetch;

/** What a busy phone hands over at once: nothing is drawn between the two touches. */
async function together(first: () => void, second: RegExp | string) {
  const last = await find(() => screen.getByRole('button', { name: second, disabled: false }));
  await act(async () => {
    first();
    fireEvent.press(last);
  });
}
const goBackAtOnce = () =>
  isAndroid
    ? DeviceEventEmitter.emit('hardwareBackPress')
    : fireEvent.press(screen.getByRole('button', { name: 'Regresar' }));
const press = (role: string, name: RegExp | string) => () => fireEvent.press(screen.getByRole(role, { name }));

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
  await together(press('radio', '12 de Junio 2026'), 'Aceptar');
  await reads('Llega el 12 de Junio 2026');
  await tap(/TEGR790314AB1/, 'radio');
  await together(press('radio', /Llega gratis/), /Siguiente/);
  await together(() => fireEvent(screen.getByLabelText('Solicitar factura'), 'valueChange', false), /Siguiente/);
  await tap(/Siguiente/);

  await tap('Ver cupones disponibles');
  await type('Cupón de descuento', 'SECRETO20');
  await together(press('radio', /SINTABACO/), 'Aplicar');
  await reads('Cupón aplicado');
  screen.getByDisplayValue('SINTABACO');
  await together(press('button', 'Quitar cupón'), /Siguiente/);
  await tap(/Siguiente/);

  await tap(/Paga en 15 días/, 'radio');
  await together(press('radio', 'Paga contra entrega'), /Confirmar pedido por/);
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
  await act(async () => {
    fireEvent.changeText(last, '4');
    goBackAtOnce();
  });
  await shows('Selecciona un método de pago');
  expect(sent('/confirm')).toEqual([]);

  await orderOnCredit();
  backend.disturb('PUT /confirm', { status: 429 });
  await type('first-digit', '1234');
  await answer('Error desconocido');
  const retry = await find(() => screen.getByRole('button', { name: 'Reintentar' }));
  const { isAsked, release } = hold('PUT /confirm');
  await act(async () => {
    fireEvent.press(retry);
    goBackAtOnce();
  });
  await isAsked();
  await isAtRoute('FINAL_CHECKOUT_DETAILS');
  release();
  await shows(/En proceso/);
});
