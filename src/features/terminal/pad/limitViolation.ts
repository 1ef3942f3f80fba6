import { ChargeBoundaryViolation } from '@/domain/sales/chargeLimits';
import type { POSTerminalChargeLimits } from '@/domain/sales/transactions';

/** The total is in cents, as the limits are; both bounds are allowed. */
export function limitViolation(total: number, { minimum, maximum }: POSTerminalChargeLimits) {
  if (total < minimum) return ChargeBoundaryViolation.LOWER_THAN_MINIMUM;
  return total > maximum ? ChargeBoundaryViolation.HIGHER_THAN_MAXIMUM : null;
}
