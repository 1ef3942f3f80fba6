import { placedOrders } from '../local-backend/placedOrders';
import { fillChangedBasket } from '../local-backend/sampleBaskets';
import { backend, goHome, isAtHome, openScreen, reads, shows, tap, type } from './walk';

test('a changed basket is ordered on credit, with a suggestion, the calendar and a coupon on the way', async () => {
  fillChangedBasket(backend.world, 'rosa');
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
  expect(placedOrders(backend.world)[0]!.order).toMatchObject({
    shopOwnerId: 'rosa',
    prices: { couponDiscount: 2000 },
  });
});
