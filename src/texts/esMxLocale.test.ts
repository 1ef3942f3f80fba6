import { esMxLocale as t } from './esMxLocale';

const { couponApplied } = t.basketCheckout.payment;
const { batteryLevel } = t.restock.tpvInformation;
const unit = { singleDisplayUnit: 'caja', manyDisplayUnit: 'cajas' };

it.each([
  [t.common.display(0), '0 displays'],
  [t.common.display(1), '1 display'],
  [t.productCard.display(1), 'Display de 1 pieza'],
  [t.productCard.display(2), 'Display de 2 piezas'],
  [t.productDetail.getMinimumPurchaseQuantityText({ ...unit, displaySize: 0 }), 'Compra mín. 0 caja'],
  [t.productDetail.getMinimumPurchaseQuantityText({ ...unit, displaySize: 2 }), 'Compra mín. 2 cajas'],
  [t.validateAccessCode.resendTheCodeIn(5), '¿No lo recibiste?\nVuelve a solicitarlo en 00:05'],
  [t.home.drawer.clientNumber(''), 'Número de cliente: Sin número'],
  [batteryLevel('100'), 'Batería cargada - 100%'],
  [batteryLevel(16), 'Batería - 16%'],
  [batteryLevel(15), 'Cargue su batería - 15%'],
  [batteryLevel(101), 'Cargue su batería - 101%'],
  [couponApplied({ couponType: 'PERCENTAGE', discountAmount: 15 }), 'Cupón aplicado. Ahorras un 15%.'],
  [couponApplied({ couponType: 'FIXED', discountAmount: 1250 }), 'Cupón aplicado. Ahorras $ 12.5.'],
  [t.payWithCard.charge(NaN), 'Cobrar con tarjeta'],
  [t.payWithCard.charge(150), 'Cobrar $ 150 con tarjeta'],
  [t.successfulSell.paymentHasBeenMade('', 120), 'Se ha realizado el cobro por un monto de $120'],
  [t.successfulSell.paymentHasBeenMade('Agua', 120), 'Se ha realizado el cobro de Agua por un monto de $120'],
  [t.failedSell.thePaymentCouldntBePerformed(''), 'No ha sido posible efectuar el cobro.'],
  [t.payBiller.chargeAmount('$ 105.00', 'CASH'), 'Pagar $ 105.00 en efectivo'],
  [t.payBiller.chargeAmount('$ 105.00', 'CREDIT'), 'Cobrar $ 105.00'],
  [t.servicePayable.title('UTILITY'), 'Pago de Servicios'],
  [t.servicePayable.title('TOP_UP', 'WATER'), 'Agua'],
  [t.chargeScreen.maximumAmountAlertDescription(90000), 'Tu cobro debe ser máximo de $ 90,000.00 para continuar'],
])('reads "%s"', (text, expected) => {
  expect(text).toBe(expected);
});

it('tells why a sale was annulled, as far as the reason is known', () => {
  const { transactionWasCanceledBecause } = t.transactionDetail;
  expect(transactionWasCanceledBecause('ARCUS_TIMED_OUT')).toBe(
    'Transacción anulada porque Arcus tardaba en responder.',
  );
  for (const reason of [undefined, 'NEW_REASON' as 'INVALID_AMOUNT']) {
    expect(transactionWasCanceledBecause(reason)).toBe('No fue posible conectar con el servicio.');
  }
});

it('takes the support phone and the deposit account from the settings', () => {
  jest.isolateModules(() => {
    Object.assign(jest.requireActual('@/config/settings').settings, {
      TOLVEK_CONTACT_PHONE: '(33) 4000 9876',
      DEPOSIT_ACCOUNT_CLABE: '0001 8000 0000 0000 12',
      DEPOSIT_ACCOUNT_HOLDER: 'La empresa',
      DEPOSIT_ACCOUNT_BANK: 'El banco',
    });
    expect(jest.requireActual('./esMxLocale').esMxLocale).toMatchObject({
      contactWithTolvek: {
        callTheTolvekContact: 'Llamar al (33) 4000 9876',
        pleaseContactUsToHelpYou: expect.stringContaining('al 33 4000 9876 y'),
      },
      balanceRecharge: {
        accountNumber: '0001 8000 0000 0000 12',
        beneficiary: 'La empresa',
        destinationBank: 'El banco',
      },
    });
  });
});
