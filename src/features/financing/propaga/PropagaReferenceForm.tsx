import { Fragment } from 'react';
import { Button } from '@/components/buttons/Button';
import { InputForm } from '@/components/forms/InputForm';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { nationalNumber } from '@/domain/phoneNumber';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { FinancesPropagaFlowScreen as Route } from '@/navigation/routes';
import { useKeyboard, useParams } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useGetUserInformation } from '@/state/session';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { useCheckAgainst, useCheckedForm, useFaults, useIsValid, useOnFieldChange } from '../shared/formHooks';
import { FormStep } from '../shared/FormStep';
import { Spaced } from '../shared/Spaced';
import { countInputsFilled, getReferenceSchema, verificationRequestOf, type ReferenceValues } from './forms';
import { pickPhoneNumber } from './pickPhoneNumber';
import { usePropagaPage } from './tracking';

export function PropagaReferenceForm({ setCountInputsFilled }: { setCountInputsFilled: (count: number) => void }) {
  const { t } = useTranslation();
  const { referenceForm: texts, applicantForm } = t.finances;
  const applicant = useParams(Route.REFERENCE_FORM);
  const { userInformation } = useGetUserInformation();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { keyboard } = useKeyboard();
  const { leave } = useLeaving();

  const schema = getReferenceSchema(t);
  const form = useCheckedForm<ReferenceValues>(schema, 'onChange');
  const isValid = useIsValid(form, schema);
  const { hasFaultAtEnd } = useFaults(form, ['second_phoneNumber']);
  const count = () => countInputsFilled(form.getValues());
  const { currentFlow, recordClick } = usePropagaPage(Route.REFERENCE_FORM, count);
  useOnFieldChange(form, () => setCountInputsFilled(count()));
  useCheckAgainst(form, 'first_phoneNumber', 'second_phoneNumber');

  async function getPhoneNumber(fieldName: keyof ReferenceValues) {
    const number = await pickPhoneNumber(texts);
    if (number) form.setValue(fieldName, nationalNumber(number), { shouldValidate: true });
  }

  function handleButton(values: ReferenceValues) {
    keyboard.dismiss();
    void sendBrazeEvent(BrazeEventType.BNPL_ONBOARDING_STEP2);
    recordClick(EventType.CLICK_PROPAGA_CONTINUE_OTP);
    currentFlow.pushToCodeForm({
      body: verificationRequestOf(applicant, values, userInformation),
      propagaCreditData: applicant.propagaCreditData,
    });
  }

  return (
    <FormStep
      stepper={{ index: 1, withCounter: true }}
      title={texts.title}
      hasFaultAtEnd={hasFaultAtEnd}
      actions={
        <Button.Primary
          title={applicantForm.button}
          disabled={!isValid}
          onPress={() => void form.handleSubmit((values) => leave(() => handleButton(values)))()}
        />
      }
    >
      <Spaced>
        <TypographyLegacy.Caption color={FontColor.SURFACE700} alignment={FontAlignment.CENTER}>
          {texts.description}
        </TypographyLegacy.Caption>
      </Spaced>
      {(['first', 'second'] as const).map((which) => (
        <Fragment key={which}>
          <TypographyLegacy.H4 role="heading">{texts[`${which}Reference`]}</TypographyLegacy.H4>
          <InputForm
            name={`${which}_name`}
            control={form.control}
            label={applicantForm.nameAndLastName}
            firstCapitalLetter
          />
          <InputForm
            name={`${which}_phoneNumber`}
            control={form.control}
            label={texts.phoneNumber}
            keyboardType={which === 'first' ? 'phone-pad' : 'decimal-pad'}
            clean={nationalNumber}
            rightIcon="user-circle"
            rightIconLabel={texts.fromContacts(texts[`${which}Reference`])}
            onPress={() => void getPhoneNumber(`${which}_phoneNumber`)}
          />
        </Fragment>
      ))}
    </FormStep>
  );
}
