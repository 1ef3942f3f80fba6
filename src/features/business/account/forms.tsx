/*
 * Sets up the shared registration forms for use inside the account flow, each with its marketplace
 * header. Sending the fiscal form leads to the success screen, and that one leads on to the
 * terminal page.
 */
import { HeaderType } from '@/components/marketplace/MarketplaceHeader';
import { useBackButtonHandler } from '@/components/screens/useBackButtonHandler';
import { FiscalDataContent } from '@/components/terminal/FiscalDataContent';
import { SuccessRegisterContent } from '@/components/terminal/SuccessRegisterContent';
import { UpdateInformationContent } from '@/components/terminal/UpdateInformationContent';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

/* The forms of the merchant's registration, as the account shows them. */

export const EditPersonalInformation = () => (
  <UpdateInformationContent showMarketplaceHeader updatePersonalInformation defaultBackMarketplaceHeader={false} />
);

/**
 * The same content component as the personal information form; the flag passed here selects the
 * CLABE account variant.
 */
export const RegisterClabeAccount = () => <UpdateInformationContent showMarketplaceHeader isRegisterClabeAccount />;

export function RegisterFiscalInformation() {
  const { currentFlow } = useNavigation(RootFlowName.MY_ACCOUNT);
  // The push is handed over as a callback, so the form itself need not know which flow it stands
  // in.
  return <FiscalDataContent showMarketplaceHeader onSuccessRegister={currentFlow.pushToSuccessRegisterInformation} />;
}

/** Every way out of it passes over the form, which has been sent. */
export function SuccessRegisterFiscalInformation() {
  const { t } = useTranslation();
  const { pushToMyTolvekTerminal } = useNavigation(RootFlowName.MY_ACCOUNT).currentFlow;
  // The phone's back button would otherwise return to the form. By React Native's convention, true
  // marks the press as handled, so no default step back follows. The header's back action and the
  // continue button below are given the same destination, and all three must stay in step.
  useBackButtonHandler({
    customHandler: () => {
      pushToMyTolvekTerminal();
      return true;
    },
  });
  return (
    <SuccessRegisterContent
      showMarketplaceHeader
      headerType={HeaderType.REGISTER_BUSINESS_FLOW}
      headerTitle={t.screenNames.myAccount}
      title={t.registerBusiness.dataUpdated}
      description={t.registerBusiness.dataUpdatedDescription}
      labelButton={t.common.continue}
      actionButton={pushToMyTolvekTerminal}
      backActionButton={pushToMyTolvekTerminal}
    />
  );
}
