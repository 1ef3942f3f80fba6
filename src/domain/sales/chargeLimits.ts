import type { Cents, Pesos } from '../money';
import { names } from '../names';
import type { POSTerminalChargeLimits } from './transactions';

export const ChargeBoundaryViolation = names('LOWER_THAN_MINIMUM', 'HIGHER_THAN_MAXIMUM');
export type ChargeBoundaryViolation = keyof typeof ChargeBoundaryViolation;

/** In cents. They hold while the server's limits are not known. */
export const POS_TERMINAL_CHARGE_LIMITS_DEFAULT: POSTerminalChargeLimits = { minimum: 2000, maximum: 90000 };

/** With the fraction. */
export const parseNumberToMarketplaceQuantity = (cents: Cents): Pesos => cents / 100;

/** The charge pad says when a limit is broken; the tabs around it show the notice. */
export interface ChargeLimitsProps {
  chargeLimitsViolation: ChargeBoundaryViolation | null;
  setChargeLimitsViolation: (violation: ChargeBoundaryViolation | null) => void;
  setIsChargeLimitsViolationNotificationVisible: (isVisible: boolean) => void;
}
