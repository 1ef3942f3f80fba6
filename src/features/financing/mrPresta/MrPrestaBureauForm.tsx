import { useWatch } from 'react-hook-form';
import { InputForm } from '@/components/forms/InputForm';
import { InputFormSelect, type SelectItem } from '@/components/forms/InputFormSelect';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { MrPrestaBureauAnswers } from '@/domain/financing/mrPresta';
import { parsePhoneNumber } from '@/domain/text';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { useCheckedForm, useFaults, useIsValid } from '../shared/formHooks';
import { Spaced } from '../shared/Spaced';
import { getBureauSchema, NO, YES } from './forms';
import { InputFormCheckbox } from './InputCheckbox';
import { MrPrestaStep } from './MrPrestaStep';

const QUESTIONS = ['hadMortgage', 'carCreditRecently', 'haveCreditCard'] as const;
type Question = (typeof QUESTIONS)[number];
type Values = Omit<MrPrestaBureauAnswers, Question> & Partial<Record<Question, SelectItem>>;

/** The last form. Its answers, and those before it, go no further. */
export function MrPrestaBureauForm() {
  const { t } = useTranslation();
  const { bureauForm: texts, selectOption, applicantForm } = t.finances;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const { userInformation } = useGetUserInformation();
  const schema = getBureauSchema(t);
  const form = useCheckedForm<Values, MrPrestaBureauAnswers>(schema, 'onChange', { giveBureauInformation: false });
  const isValid = useIsValid(form, schema);
  const { hasFaultAtEnd } = useFaults(form, ['lastFourDigits']);
  const { control } = form;
  const [hasAgreed, card] = useWatch({ control, name: ['giveBureauInformation', 'haveCreditCard'] });

  return (
    <MrPrestaStep
      stepper={{ index: 1, label: texts.stepper }}
      title={texts.title}
      button={{ title: t.validatePhone.sendWhatsapp, icon: 'brand-whatsapp' }}
      isComplete={isValid}
      hasFaultAtEnd={hasFaultAtEnd}
      onContinue={currentFlow.pushToValidateCode}
    >
      <TypographyLegacy.Caption color={FontColor.GREY}>{texts.textOne}</TypographyLegacy.Caption>
      <TypographyLegacy.Caption color={FontColor.GREY}>
        {texts.textTwo}
        <TypographyLegacy.Caption>
          {parsePhoneNumber(userInformation?.phoneNumber.slice(3) ?? '')}
        </TypographyLegacy.Caption>
      </TypographyLegacy.Caption>
      <InputFormCheckbox
        control={control}
        name="giveBureauInformation"
        label={texts.giveBureauInformation}
        withoutError
      />
      {hasAgreed && (
        <>
          <TypographyLegacy.H4 role="heading">{texts.subtitle}</TypographyLegacy.H4>
          {QUESTIONS.map((name) => (
            <Spaced key={name}>
              <InputFormSelect
                control={control}
                name={name}
                label={texts[name]}
                subTitle={applicantForm.placeholders.subtitleSelect}
                placeholder={applicantForm.placeholders.select}
                data={[
                  { key: selectOption.yes, value: YES },
                  { key: selectOption.no, value: NO },
                ]}
              />
            </Spaced>
          ))}
          {card?.value === YES && <InputForm control={control} name="lastFourDigits" label={texts.lastFourDigits} />}
        </>
      )}
    </MrPrestaStep>
  );
}
