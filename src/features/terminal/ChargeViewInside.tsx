import { NotBuiltYet } from '@/components/NotBuiltYet';

type ChargeBoundaryViolation = 'LOWER_THAN_MINIMUM' | 'HIGHER_THAN_MAXIMUM';

export interface ChargeViewInsideProps {
  chargeLimitsViolation?: ChargeBoundaryViolation | null;
  setChargeLimitsViolation: (violation: ChargeBoundaryViolation | null) => void;
  setIsChargeLimitsViolationNotificationVisible: (isVisible: boolean) => void;
}

export const ChargeViewInside = (_: ChargeViewInsideProps) => <NotBuiltYet flowKey="MARKETPLACE" />;
