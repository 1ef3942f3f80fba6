import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { UserInformation } from '@/domain/session/UserInformation';
import { MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { useAnalytics, useNavigation } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useOnce } from '@/state/hooks/useOnce';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { HeaderType, MarketplaceHeader } from '../marketplace/MarketplaceHeader';
import { FormScreen } from '../screens/FormScreen';
import { useBackButtonHandler } from '../screens/useBackButtonHandler';
import { AskToBackModal } from './AskToBackModal';
import { ErrorUpdateBankDataModal } from './forms/ErrorUpdateBankDataModal';
import { InformationFields } from './forms/InformationFields';
import { flagsOnPress, hasChanges, isFilledIn, NAME_KEYS, startingForm } from './forms/informationForm';
import { useSaveInformation } from './forms/useSaveInformation';
import { WithUser } from './forms/WithUser';

interface UpdateInformationContentProps {
  /** It edits the profile. With neither this nor the next it registers the shop as a card merchant. */
  updatePersonalInformation?: boolean;
  /** It replaces the bank account. */
  isRegisterClabeAccount?: boolean;
  onSuccessRegisterBusiness?: () => void;
  /** In place of going back, when the back key is pressed on a changed form. */
  openAskToBackModal?: () => void;
  showMarketplaceHeader?: boolean;
  /** Only when false does the form itself ask before changes are lost. */
  defaultBackMarketplaceHeader?: boolean;
}

/** Names, birth date, e-mail and bank account: each of its three uses asks for some of them. */
export function UpdateInformationContent(props: UpdateInformationContentProps) {
  const { goToPreviousScreen } = useNavigation(RootFlowName.MY_ACCOUNT).currentFlow;
  return (
    <WithUser header={props.showMarketplaceHeader && <Header onBack={goToPreviousScreen} />}>
      {(user) => <Form user={user} {...props} />}
    </WithUser>
  );
}

function Header({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  return (
    <MarketplaceHeader
      type={HeaderType.REGISTER_BUSINESS_FLOW}
      title={t.home.drawer.myAccount}
      onPressAction={onBack}
      // The search opens below the account, which it would close with all that was typed.
      searchEnabled={false}
      basketEnabled
      terminalEnabled={false}
    />
  );
}

function Form({
  user,
  updatePersonalInformation,
  isRegisterClabeAccount,
  onSuccessRegisterBusiness,
  openAskToBackModal,
  showMarketplaceHeader,
  defaultBackMarketplaceHeader = true,
}: UpdateInformationContentProps & { user: UserInformation }) {
  const mode = updatePersonalInformation ? 'personalData' : isRegisterClabeAccount ? 'bankAccount' : 'registration';
  const { t } = useTranslation();
  const { analytics } = useAnalytics();
  const { goToPreviousScreen } = useNavigation(RootFlowName.MY_ACCOUNT).currentFlow;
  const [start] = useState(() => startingForm(user));
  const [form, setForm, newestForm] = useFreshState(start);
  const [isAsking, setAsking] = useState(false);
  const scrolling = useRef<ScrollView>(null);
  const { save, isSaving, failure, closeFailure } = useSaveInformation(mode, user, onSuccessRegisterBusiness);

  useOnce(() => void analytics.setCurrentScreen(MarketplaceFlowScreen.REGISTER_BUSINESS), mode !== 'personalData');

  const asksItself = showMarketplaceHeader && !defaultBackMarketplaceHeader;
  const ask = openAskToBackModal ?? (asksItself ? () => setAsking(true) : undefined);
  const mustAsk = Boolean(ask) && hasChanges(form, start);
  function goBack() {
    if (mustAsk) ask?.();
    else goToPreviousScreen();
    return true;
  }
  useBackButtonHandler({ customHandler: goBack });
  // An iPhone's swipe would drop the changes unasked.
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.setOptions({ gestureEnabled: mustAsk ? false : undefined }), [navigation, mustAsk]);

  function press() {
    const newest = newestForm();
    if (!isFilledIn(newest, mode)) return;
    const flags = flagsOnPress(newest, mode);
    setForm({ ...newest, flags });
    // From the button the names are out of sight.
    if (NAME_KEYS.some((key) => flags[key])) scrolling.current?.scrollTo({ y: 0 });
    if (!Object.values(flags).includes(true)) save(newest);
  }

  const { myPersonalInformation: personal, myTolvekTerminal: bank } = t;
  const title = {
    registration: t.common.save,
    personalData: isSaving ? personal.updating : personal.updateInformation,
    bankAccount: isSaving ? bank.registeringAccount : bank.registerClabeAccount,
  }[mode];
  const SaveButton = mode === 'registration' ? Button.Primary : Button.Secondary;

  return (
    <>
      {showMarketplaceHeader && <Header onBack={defaultBackMarketplaceHeader ? goToPreviousScreen : goBack} />}
      <FormScreen
        hasOwnHeader
        scrolling={scrolling}
        actions={<SaveButton title={title} disabled={!isFilledIn(form, mode)} isLoading={isSaving} onPress={press} />}
      >
        <InformationFields mode={mode} form={form} setForm={setForm} />
      </FormScreen>
      <ErrorUpdateBankDataModal visible={Boolean(failure)} errorCode={failure?.code} rightAction={closeFailure} />
      <AskToBackModal
        visible={isAsking}
        onClose={() => setAsking(false)}
        onContinue={() => {
          setAsking(false);
          goToPreviousScreen();
        }}
      />
    </>
  );
}
