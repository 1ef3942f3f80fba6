import { backend, bodies, goHome, isAtHome, openScreen, pick, reads, sent, shows, tap, type } from './walk';

/** Reaches the back end from outside the application. */
declare const wire: typeof fetch;

test('a changed basket is ordered on credit, with a suggestion, the calendar and a coupon on the way', async () => {
  const choice = {
    name: 'Fill the basket (then open it anew)',
    value: 'with a short, a sold-out, a dearer and a cheaper line',
  };
  await wire(`${backend.origin}/trying`, { method: 'POST', body: JSON.stringify(choice) });
  await goHome();
  await openScreen(['BASKET_CHECKOUT']);
  await tap('Ver productos similares');
  await tap('Listo');
  await reads('Revisa los productos marcados');
  await tap(/Siguiente/);

  await tap(/Elige otro día/, 'radio');
  await shows('Selecciona la fecha de entrega');
  await tap('Salir');
  await tap(/Llega gratis/, 'radio');
  await tap(/Edita el perfil de facturación Rosa/);
  // As keyboards leave it behind a word that they offered.
  await type('Correo electrónico', 'rosa@tienda.mx ');
  await pick('Régimen fiscal', 'Arrendamiento');
  await tap('Guardar');
  await tap(/TEGR790314AB1/, 'radio');
  await tap(/Siguiente/);

  await tap('Ver cupones disponibles');
  await type('Cupón de descuento', 'SECRETO20');
  await tap('Aplicar');
  await reads('Cupón aplicado');
  await tap(/Siguiente/);

  await tap(/Paga en 15 días/, 'radio');
  await tap(/Confirmar pedido por/);
  await type('first-digit', '1234');
  await tap('Finalizar');
  await isAtHome();
  expect(bodies(/\/rosa\/propaga$/)).toMatchObject([{ paymentMethod: 'CREDIT', coupon: { couponMask: 'SECRETO20' } }]);
  expect(sent('/confirm')).toHaveLength(1);
  expect(bodies('PUT /billing-profiles')).toMatchObject([{ email: 'rosa@tienda.mx' }]);
});
