import { StyleSheet, View } from 'react-native';
import { ValidationType } from '@/domain/session/accessCode';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { gridUnits } from '../tokens/gridUnits';
import { stylesValidateAccessCode } from './styles';

interface ValidatePhoneButtonsProps {
  isLoading?: boolean;
  handleSubmit?: (channel: ValidationType) => void;
}

/** Sends the first code, by the channel of the shop keeper's choice. */
export function ValidatePhoneButtonsDump({ isLoading, handleSubmit }: ValidatePhoneButtonsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <Button.Primary
        title={t.validatePhone.sendWhatsapp}
        icon="brand-whatsapp"
        isLoading={isLoading}
        onPress={() => handleSubmit?.(ValidationType.WHATSAPP)}
      />
      <Button.Tertiary
        title={t.validatePhone.sendSms}
        icon="message-dots"
        isLoading={isLoading}
        onPress={() => handleSubmit?.(ValidationType.SMS)}
      />
    </View>
  );
}

/** By the channel of the first code, the icon of the other one. */
export const originalValidationTypeToOtherTablerIconNameMap = {
  [ValidationType.SMS]: 'brand-whatsapp',
  [ValidationType.WHATSAPP]: 'message-dots',
} as const;

interface OtherChannelButtonProps {
  /** The channel of the first code. */
  validationType: ValidationType;
  onPress: (otherChannel: ValidationType) => void;
}

/** Sends a new code by the channel that was not chosen at first. */
export function OtherChannelButton({ validationType, onPress }: OtherChannelButtonProps) {
  const { t } = useTranslation();
  const isSms = validationType === ValidationType.SMS;
  return (
    <Button.Tertiary
      title={isSms ? t.validatePhone.sendWhatsapp : t.validatePhone.sendSms}
      icon={originalValidationTypeToOtherTablerIconNameMap[validationType]}
      onPress={() => onPress(isSms ? ValidationType.WHATSAPP : ValidationType.SMS)}
      style={stylesValidateAccessCode.button}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: gridUnits(1) },
});
