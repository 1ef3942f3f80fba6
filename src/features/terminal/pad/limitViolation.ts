import type { Cents } from '@/domain/money';
import { ChargeBoundaryViolation } from '@/domain/sales/chargeLimits';
import type { POSTerminalChargeLimits } from '@/domain/sales/transactions';

/** Both bounds are allowed, and an empty pad breaks none. */
export function limitViolation(total: Cents, { minimum, maximum }: POSTerminalChargeLimits) {
  if (total > 0 && total < minimum) return ChargeBoundaryViolation.LOWER_THAN_MINIMUM;
  return total > maximum ? ChargeBoundaryViolation.HIGHER_THAN_MAXIMUM : null;
}
