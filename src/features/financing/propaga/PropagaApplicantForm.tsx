import { useEffect, useEffectEvent, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { Button } from '@/components/buttons/Button';
import { InputDateForm } from '@/components/forms/InputDateForm';
import { InputForm } from '@/components/forms/InputForm';
import { Loader } from '@/components/loading/Loader';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { useKeyboardAppearance } from '@/components/textFields/useKeyboardAppearance';
import { formatFormDate, validateAdult } from '@/domain/dates';
import type { PropagaUserInformation } from '@/domain/financing/propaga';
import { FileType } from '@/domain/financing/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { FinancesPropagaFlowScreen as Route } from '@/navigation/routes';
import { useKeyboard, useParams } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useFetchTermsAndPolitics } from '@/state/remoteConfiguration';
import { useGetUserInformation } from '@/state/session';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { useCheckedForm, useFaults, useOnFieldChange } from '../shared/formHooks';
import { FormStep } from '../shared/FormStep';
import { ConsentLine } from '../shared/legalLines';
import { Spaced } from '../shared/Spaced';
import { applicantValuesOf, countInputsFilled, getApplicantSchema, type ApplicantValues } from './forms';
import { useGetPropagaInformation } from './operations';
import { usePropagaPage } from './tracking';

export function PropagaApplicantForm({ setCountInputsFilled }: { setCountInputsFilled: (count: number) => void }) {
  const { t } = useTranslation();
  const texts = t.finances.applicantForm;
  const propagaCreditData = useParams(Route.APPLICANT_FORM);
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { keyboard } = useKeyboard();
  const { isKeyboardInView } = useKeyboardAppearance();
  const { leave } = useLeaving();

  const privacy = useFetchTermsAndPolitics(FileType.PRIVACY_AGREEMENT);
  const terms = useFetchTermsAndPolitics(FileType.TERMS_OF_SERVICE);
  const netsuiteId = useGetUserInformation().userInformation?.shopNetsuiteId ?? '';
  const { data: known, isLoading } = useGetPropagaInformation(netsuiteId, { enabled: Boolean(netsuiteId) });

  const form = useCheckedForm<ApplicantValues, Required<ApplicantValues>>(
    getApplicantSchema(t),
    'onChange',
    known && applicantValuesOf(known),
  );
  const { control } = form;
  const { hasFault, hasFaultAtEnd } = useFaults(form, ['birthdate']);
  const isFilled = useWatch({ control, compute: (values) => countInputsFilled(values) === 3 });
  const count = () => countInputsFilled(form.getValues());
  const { currentFlow, recordClick } = usePropagaPage(Route.APPLICANT_FORM, count);

  useOnFieldChange(form, () => {
    void form.trigger();
    setCountInputsFilled(count());
  });

  const filledFrom = useRef(known);
  const fill = useEffectEvent((information: PropagaUserInformation) => {
    const values = applicantValuesOf(information);
    for (const name of ['name', 'lastName', 'birthdate'] as const) form.setValue(name, values[name]);
  });
  useEffect(() => {
    if (known && known !== filledFrom.current) fill(known);
    filledFrom.current = known;
  }, [known]);

  function goOn({ name, lastName, birthdate }: Required<ApplicantValues>) {
    keyboard.dismiss();
    if (!validateAdult(birthdate, new Date())) {
      currentFlow.pushToAgeRefusedCredit({ analyticsEvent: EventType.PROPAGA_AGE_RESTRICTED });
      return;
    }
    currentFlow.pushToReferenceForm({ name, lastName, birthdate: formatFormDate(birthdate), propagaCreditData });
    void sendBrazeEvent(BrazeEventType.BNPL_ONBOARDING_STEP1);
    recordClick(EventType.CLICK_PROPAGA_CONTINUE_REFERENCES);
  }

  if (privacy.isFetching || terms.isFetching || isLoading) {
    return (
      <FinancesLayout>
        <Loader testID="MP-Loader" />
      </FinancesLayout>
    );
  }
  const consent = <ConsentLine accept={texts.accept} privacyUrl={privacy.data?.url} termsUrl={terms.data?.url} />;
  return (
    <FormStep
      stepper={{ index: 0, withCounter: true }}
      title={texts.title}
      hasFaultAtEnd={hasFaultAtEnd}
      actions={
        <>
          {/* With the button: the form comes filled in, so nobody would scroll down to what the press accepts. */}
          {!isKeyboardInView && consent}
          <Button.Primary
            title={texts.button}
            disabled={!isFilled || hasFault}
            onPress={() => void form.handleSubmit((values) => leave(() => goOn(values)))()}
          />
        </>
      }
    >
      <InputForm name="name" control={control} label={texts.names} firstCapitalLetter />
      <InputForm name="lastName" control={control} label={texts.lastNames} firstCapitalLetter />
      <Spaced>
        <InputDateForm name="birthdate" control={control} label={texts.birthDate} helpText={texts.birthDateHelp} />
      </Spaced>
      {isKeyboardInView && consent}
    </FormStep>
  );
}
