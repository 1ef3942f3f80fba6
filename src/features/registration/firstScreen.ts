import type { RegistrationParams } from '@/navigation/rootParams';
import { RegistrationFlowScreen } from '@/navigation/routes';

/** Where a registration opens, by what its opener knows of the person. */
export function firstScreen({ toAccountCreated, toReactivateAccount, phoneNumber }: RegistrationParams) {
  if (toAccountCreated) {
    return phoneNumber ? RegistrationFlowScreen.ZIP_CODE_VERIFICATION : RegistrationFlowScreen.ACCOUNT_CREATED;
  }
  return toReactivateAccount ? RegistrationFlowScreen.REACTIVATE_ACCOUNT : RegistrationFlowScreen.WELCOME_BACK;
}
