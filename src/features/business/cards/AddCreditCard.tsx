/*
 * Makes the payment web view a screen, without passing it anything.
 */
import { PaymentWebView } from '@/components/PaymentWebView';

export const AddCreditCard = () => <PaymentWebView />;
