import { NetworkError, NoCompanyRegisteredError, UnauthorizedError } from '@/domain/errors';
import { isAccountRefused } from '@/domain/isRefusal';
import { isShopkeeperDemo, UserRole } from '@/domain/session/UserRole';

interface LaunchKnowledge {
  /** Nothing without a stored session. */
  role?: string;
  /** Why the shop keeper's record could not be read. */
  failure?: unknown;
  isUnderMaintenance: boolean;
  isVersionValid: boolean;
  isShopValidated: boolean;
}

/** Where a start leads. A spent session and a validated demo shop keeper's are renewed first; their new role decides. */
export function launchStep({ role, failure, isUnderMaintenance, isVersionValid, isShopValidated }: LaunchKnowledge) {
  if (isUnderMaintenance) return 'maintenance';
  if (!isVersionValid) return 'updateAvailable';
  if (role && failure instanceof NoCompanyRegisteredError) return 'registration';
  if (role && failure instanceof NetworkError) return 'waiting';
  // A passing failure ends no session: the home reads again, and says what is missing.
  if (!role || isAccountRefused(failure)) return 'onboarding';
  if (failure instanceof UnauthorizedError || (isShopkeeperDemo(role) && isShopValidated)) return 'renewSession';
  return stepOfRole(role);
}

export const stepOfRole = (role?: string) => (role === UserRole.REGISTER_ALLOWED ? 'registration' : 'home');
