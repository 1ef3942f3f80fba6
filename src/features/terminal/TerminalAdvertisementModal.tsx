import { ScrollView, StyleSheet, View } from 'react-native';
import { terminalWithCardPicture } from '@/assets/terminal/pictures';
import { Button } from '@/components/buttons/Button';
import { CustomModal } from '@/components/modals/CustomModal';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';

interface TerminalAdvertisementModalProps {
  isVisible: boolean;
  /** The shop wants a terminal. */
  topAction: () => void;
  /** It has one. */
  bottomAction: () => void;
}

export function TerminalAdvertisementModal({ isVisible, topAction, bottomAction }: TerminalAdvertisementModalProps) {
  const texts = useTranslation().t.chargeScreen;
  return (
    <CustomModal visible={isVisible} label={texts.payWithCard}>
      <ScrollView tabIndex={0} alwaysBounceVertical={false} contentContainerStyle={styles.texts}>
        <Picture source={terminalWithCardPicture} style={styles.picture} />
        <TypographyLegacy.H3 role="heading">{texts.payWithCard}</TypographyLegacy.H3>
        <TypographyLegacy.Caption color={FontColor.MEDIUM}>{texts.descriptionTerminal}</TypographyLegacy.Caption>
      </ScrollView>
      <View style={styles.actions}>
        <Button.Primary small title={texts.getYourTerminal} onPress={() => topAction()} />
        <Button.Tertiary small title={texts.haveTerminalAvailable} onPress={() => bottomAction()} />
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  texts: { gap: gridUnits(1), paddingHorizontal: gridUnits(3) },
  picture: { alignSelf: 'center', width: gridUnits(12), height: gridUnits(12) },
  actions: { alignItems: 'center', gap: gridUnits(1), marginTop: gridUnits(3) },
});
