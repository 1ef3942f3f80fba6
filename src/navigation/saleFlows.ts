import { flow, goBack, navigate, navigateWith, popToTop, resetWith, silent } from './flow';
import { RootFlowName, SellBillerFlowScreen, SendReceiptFlowScreen } from './routes';

const sellBillerSteps = {
  pushToChooseUtilitySubcategory: navigateWith(SellBillerFlowScreen.CHOOSE_UTILITY_SUBCATEGORY),
  pushToChooseBiller: navigateWith(SellBillerFlowScreen.CHOOSE_BILLER),
  pushToScanBarcode: navigateWith(SellBillerFlowScreen.SCAN_BARCODE),
  pushToPayBiller: navigateWith(SellBillerFlowScreen.PAY_BILLER),
  goToPreviousScreen: goBack,
  /** From the header of the sale it closes the whole sale. */
  resetToStart: popToTop,
};

export class SellBillerFlowNative extends flow(sellBillerSteps) {}
export class SellBillerFlowFake extends silent(sellBillerSteps) {}

export class PayWithCardFlowNative extends flow({}) {}
export class PayWithCardFlowFake extends silent({}) {}
export class PaymentCardFlowNative {}
export class PaymentCardFlowFake {}
export class PaymentCashFlowNative {}
export class PaymentCashFlowFake {}
export class PaymentResultFlowNative extends flow({}) {}
export class PaymentResultFlowFake extends silent({}) {}

const paymentTPVSteps = {
  goToPreviousScreen: goBack,
  pushToSendVoucher: goBack,
  pushToHome: navigate(RootFlowName.HOME),
  resetToStartTransaction: goBack,
};

export class PaymentTPVFlowNative extends flow(paymentTPVSteps) {}
export class PaymentTPVFlowFake extends silent(paymentTPVSteps) {}

const sendReceiptSteps = {
  resetToReceiptSent: resetWith(SendReceiptFlowScreen.RECEIPT_SENT),
};

export class SendReceiptFlowNative extends flow(sendReceiptSteps) {}
export class SendReceiptFlowFake extends silent(sendReceiptSteps) {}
