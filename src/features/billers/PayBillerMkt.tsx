/*
 * Wraps the shared payment form as a screen without props.
 */
import { PayBillerContent } from './form/PayBillerContent';

export const PayBillerMkt = () => <PayBillerContent />;
