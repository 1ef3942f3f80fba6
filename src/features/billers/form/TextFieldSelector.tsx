import { TextField } from '@/components/textFields/TextField';
import type { TextFieldProps } from '@/components/textFields/TextFieldStandard';
import { isBarCode, isPhoneNumber, type ClientIdentifierType } from '@/domain/sales/vocabulary';
import { removeSpaces } from '@/domain/text';
import { useTranslation } from '@/texts/TranslationProvider';

/** The field of a customer's reference, dressed for its kind. */
export function TextFieldSelector({ type, ...field }: TextFieldProps & { type: ClientIdentifierType }) {
  const { payBiller } = useTranslation().t;
  if (isPhoneNumber(type)) {
    return (
      <TextField
        label={payBiller.phoneNumber}
        placeholder={payBiller.phoneExample}
        keyboardType="number-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        maskType="custom"
        maskOptions={{ mask: '99 9999 9999' }}
        {...field}
      />
    );
  }
  return (
    <TextField
      label={isBarCode(type) ? payBiller.referenceNumber : payBiller.accountNumber}
      placeholder={payBiller.referenceExample}
      autoCorrect={false}
      clean={removeSpaces}
      {...field}
    />
  );
}
