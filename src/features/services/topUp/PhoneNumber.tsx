import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseHeaderSimple, type BaseHeaderSimpleProps } from '@/components/headers/BaseHeaderSimple';
import { ListItem } from '@/components/lists/ListItem';
import { Loader } from '@/components/loading/Loader';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { TextField } from '@/components/textFields/TextField';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { isNetworkError } from '@/domain/errors';
import { PHONE_LENGTH } from '@/domain/phoneNumber';
import { digitsOf } from '@/domain/text';
import { useKeyboard } from '@/ports/accessors';
import { useFreshState } from '@/state/hooks/useFreshState';
import { useTranslation } from '@/texts/TranslationProvider';
import { useValidateTopUpReference } from '../operations';
import { useServicesFlow } from '../shared/useServicesFlow';
import type { TopUpScreenProps } from './routes';
import { PhoneNumberInput, phoneNumberErrors, prepaidSale, type PhoneNumbers } from './rules';
import { useTopUpContext, useTopUpUpdaterContext } from './TopUpContext';

export const getTopUpHeader = (title: string, props?: BaseHeaderSimpleProps) => (
  // As high as the header that it replaces at the first digit.
  <BaseHeaderSimple title={title} headerStyle={styles.header} {...props} />
);

const both = (phoneNumber = ''): PhoneNumbers => ({ FIRST: phoneNumber, SECOND: phoneNumber });

export function PhoneNumber({ route, navigation }: TopUpScreenProps<'PHONE_NUMBER'>) {
  const { t } = useTranslation();
  const { header, screens } = t.paymentServices.topUp;
  const { inputs } = screens.phoneNumber;
  const flow = useServicesFlow();
  const { keyboard } = useKeyboard();
  const { providerName, providerImage, billerService: offer, phoneNumber: stored } = useTopUpContext();
  const { setPhoneNumber } = useTopUpUpdaterContext();

  const given = route.params?.phoneNumber;
  const [typed, setTyped, newestTyped] = useFreshState({ given, numbers: both(given) });
  const numbersIn = (state: typeof typed) => (state.given === given ? state.numbers : both(given));
  const numbers = numbersIn(typed);
  const isComplete = numbers.FIRST.length === PHONE_LENGTH;
  const confirmed = isComplete && numbers.FIRST === numbers.SECOND ? numbers.FIRST : undefined;

  // A number counts as good until a check says otherwise. Of overlapping checks `mutate` reports only the newest.
  const [isValid, setIsValid] = useState(true);
  const { mutate, variables, data: answer, error, isPending } = useValidateTopUpReference();
  const check = () => {
    if (!offer || !confirmed) return;
    mutate(
      { reference: confirmed, billerId: offer.biller.billerId, variantId: offer.variant.variantId },
      { onSuccess: ({ valid }) => setIsValid(Boolean(valid)) },
    );
  };
  const checkNumber = useEffectEvent(check);
  useEffect(() => checkNumber(), [offer, confirmed]);
  // After a refusal the next number needs a yes of its own.
  const isInQuestion = !isValid && variables?.reference === confirmed;

  const hasNumber = Boolean(numbers.FIRST || numbers.SECOND || stored);
  useLayoutEffect(() => {
    if (!hasNumber) return;
    const onPressLeftContent = () => {
      setTyped({ given, numbers: both() });
      setPhoneNumber('');
      navigation.goBack();
    };
    navigation.setOptions({ header: () => getTopUpHeader(header.title, { onPressLeftContent }) });
  }, [hasNumber, navigation, header.title, given, setTyped, setPhoneNumber]);

  if (!providerName || !offer) return <Loader />;

  const isLost = isInQuestion && error !== null;
  function messageOf(name: PhoneNumberInput) {
    const fault = phoneNumberErrors(numbers)[name];
    if (fault) return fault === 'LENGTH' ? inputs.helperText.length : inputs.helperText.match;
    if (name === 'FIRST' || !isInQuestion) return undefined;
    if (error) return isNetworkError(error) ? t.errors.NETWORK_ERROR : t.common.somethingWentWrong;
    return answer && (answer.message || t.serviceAndChargesReference.validations.invalid);
  }
  const field = (name: PhoneNumberInput, label: string, isSuccess: boolean) => (
    <TextField
      label={label}
      value={numbers[name]}
      clean={digitsOf}
      onChangeText={(digits) => {
        if (digits.length > PHONE_LENGTH) return;
        setTyped({ given, numbers: { ...numbersIn(newestTyped()), [name]: digits } });
      }}
      keyboardType="numeric"
      isSuccess={isSuccess && !messageOf(name)}
      error={Boolean(messageOf(name))}
      helperText={messageOf(name)}
      helperTextColor={FontColor.DANGER}
    />
  );
  const goOn = () => {
    // A number that was changed right before the press has not been checked.
    if (newestTyped() !== typed) return;
    keyboard.dismiss();
    setPhoneNumber(numbers.FIRST);
    flow.pushToServiceAndChargesPaymentDetail(prepaidSale(offer, { providerName, providerImage }, numbers.FIRST));
  };

  return (
    <BottomButtonLayout
      buttonProps={
        isLost
          ? { title: t.common.retry, onPress: check }
          : {
              title: t.common.continue,
              disabled: !confirmed || !isValid,
              isLoading: isInQuestion && isPending,
              onPress: goOn,
            }
      }
    >
      <View style={styles.form}>
        <ListItem
          image={providerImage}
          imageFallbackText={providerName}
          textContent={<TypographyLegacy.Paragraph>{providerName}</TypographyLegacy.Paragraph>}
        />
        {field(PhoneNumberInput.FIRST, inputs.first, isComplete)}
        {field(PhoneNumberInput.SECOND, inputs.second, Boolean(confirmed))}
      </View>
    </BottomButtonLayout>
  );
}

const styles = StyleSheet.create({
  header: { height: gridUnits(6) },
  form: { gap: gridUnits(2), padding: gridUnits(2) },
});
