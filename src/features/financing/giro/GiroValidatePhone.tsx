import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { PhoneField } from '@/components/phoneCheck/PhoneField';
import { ValidatePhoneButtonsDump } from '@/components/phoneCheck/sendButtons';
import { useValidatePhone } from '@/components/phoneCheck/useValidatePhone';
import { gridUnits } from '@/components/tokens/gridUnits';
import { CouldNotSendAccessCodeError, PhoneNumberMustBeAValidPhoneNumber } from '@/domain/errors';
import { FileType } from '@/domain/financing/vocabulary';
import { withoutCountryCode } from '@/domain/phoneNumber';
import type { ValidationType } from '@/domain/session/accessCode';
import { parsePhoneNumber, removeSpaces } from '@/domain/text';
import { RootFlowName } from '@/navigation/routes';
import { useKeyboard, useNavigation } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { useFetchTermsAndPolitics } from '@/state/remoteConfiguration';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { ConsentLine } from '../shared/legalLines';
import { withContact } from './forms';
import { GiroPage } from './GiroStep';
import { useGiroOtpRequest, useUpdateGiroPersonalInformation } from './operations';
import { PressGuard } from './PressGuard';
import { GiroError, Reading, WithApplication, type Application } from './WithApplication';

export const GiroValidatePhone = () => <WithApplication Form={PhoneForm} />;

function PhoneForm({ onboarding: { prospect }, isReading }: Application) {
  const texts = useTranslation().t.finances.Giro.validatePhone;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_GIRO);
  const { userInformation } = useGetUserInformation();
  const terms = useFetchTermsAndPolitics(FileType.TERMS_OF_SERVICE_GIRO);
  const privacy = useFetchTermsAndPolitics(FileType.PRIVACY_AGREEMENT_GIRO);
  const saving = useUpdateGiroPersonalInformation();
  const request = useGiroOtpRequest();
  const { keyboard } = useKeyboard();
  const { hasLeft } = useLeaving();

  /** A failure shows by the state of the save, as that of the request does by its own. */
  const save = (typed: string) =>
    saving.updateGiroPersonalInformation(withContact(prospect, { phone: toSend(typed) })).catch(() => undefined);

  async function sendCreateAccessRequest(validationType: ValidationType, typed: string) {
    const saved = await save(typed);
    if (!saved?.message || hasLeft()) return;
    const phoneNumber = toSend(typed);
    const isSent = await request.postGiroOtpRequest({ phoneNumber, notificationChannel: validationType }).then(
      () => true,
      () => false,
    );
    if (!isSent || hasLeft()) return;
    keyboard.dismiss();
    currentFlow.pushToFinancesFormCode({ phoneNumber, validationType });
  }
  const { submit, isSubmitting } = useSubmit(sendCreateAccessRequest);

  const stored = withoutCountryCode(prospect.contact?.phone || userInformation?.phoneNumber || '');
  const { inputRef, ...entry } = useValidatePhone(request.isError, request.reset, submit, stored);

  async function saveOnLeaving() {
    if (isSubmitting || hasLeft() || !entry.validatePhoneNumber()) return;
    if (await save(entry.freshNumber())) console.log('The phone number was saved');
  }

  function retry() {
    if (isAboutTheNumber(request.error)) entry.catchError(request.error);
    request.reset();
    saving.reset();
  }

  if (request.isError || saving.isError) return <GiroError onRetry={retry} />;
  if (isReading) return <Reading />;

  const isReadingDocuments = terms.isFetching || privacy.isFetching;
  return (
    <GiroPage
      title={texts.title}
      actions={
        <PressGuard isSaving={saving.isLoading}>
          {(isBusy) => (
            <ValidatePhoneButtonsDump
              isLoading={isBusy || isSubmitting || isReadingDocuments}
              handleSubmit={entry.handleSubmit}
            />
          )}
        </PressGuard>
      }
    >
      <PhoneField
        ref={inputRef}
        entry={entry}
        hasRequestFailed={request.isError}
        label={texts.form.phoneNumber}
        helperText={entry.helperText}
        onBlur={() => void saveOnLeaving()}
      />
      <View style={styles.legal}>
        {isReadingDocuments ? (
          <Loader style={undefined} activityIndicatorProps={{ size: 'small' }} />
        ) : (
          <ConsentLine accept={texts.privacy.accept} privacyUrl={privacy.data?.url} termsUrl={terms.data?.url} />
        )}
      </View>
    </GiroPage>
  );
}

const toSend = (typed: string) => removeSpaces(parsePhoneNumber(typed));

const isAboutTheNumber = (error: unknown) =>
  error instanceof CouldNotSendAccessCodeError || error instanceof PhoneNumberMustBeAValidPhoneNumber;

const styles = StyleSheet.create({ legal: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: gridUnits(1) } });
