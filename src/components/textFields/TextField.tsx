import { TextFieldAmount, TextFieldCardPayment, TextFieldCash, TextFieldQuantity } from './amountFields';
import { TextFieldAccessCode } from './TextFieldAccessCode';
import { TextFieldAddress, TextFieldClientNetsuiteId } from './TextFieldAddress';
import { TextFieldBase } from './TextFieldBase';
import { TextFieldCoupon } from './TextFieldCoupon';
import { TextFieldCVV } from './TextFieldCVV';
import { TextFieldEmail } from './TextFieldEmail';
import { TextFieldStandard } from './TextFieldStandard';

/** The text fields of the application: the standard one, and one for each kind of entry that looks or acts its own way. */
export const TextField = Object.assign(TextFieldStandard, {
  Base: TextFieldBase,
  AccessCode: TextFieldAccessCode,
  CVV: TextFieldCVV,
  CardPayment: TextFieldCardPayment,
  Amount: TextFieldAmount,
  Cash: TextFieldCash,
  Quantity: TextFieldQuantity,
  Address: TextFieldAddress,
  ClientNetsuiteId: TextFieldClientNetsuiteId,
  Email: TextFieldEmail,
  Coupon: TextFieldCoupon,
});
