/*
 * Two dialogs around the client number: one makes sure before the number is skipped, the other
 * shows a receipt with an explanation. Neither keeps state of its own. The owner passes `visible`
 * in, and every button only reports back through a callback, so a dialog stays open until the
 * owner changes that prop. The way to the support chat looks the same in both, since its props
 * come from one hook.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { receiptPNG } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { CustomModal } from '@/components/modals/CustomModal';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, FontSize, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { Picture } from '@/components/pictures/Picture';

/** The way to the support chat. On a narrow phone its title is smaller, to stay on one line. */
function useWhatsappLook() {
  // The limit itself counts as wide: 359 gives XS, 360 gives SM. The hook follows the window, so a
  // turned phone gets its size anew.
  const size = useWindowDimensions().width < 360 ? FontSize.XS : FontSize.SM;
  // `as const` keeps the icon name and the size as literal types. As a plain string, the icon
  // could fail the button's type check when the object is spread.
  return { small: true, icon: 'brand-whatsapp', typographyProps: { size } } as const;
}

interface SkipModalProps {
  visible: boolean;
  /**
   * Called here with false only, by the button that goes back. The other two buttons call just
   * their own callback, so closing the dialog after them is up to the owner.
   */
  onChangeSkipModalVisibility: (isVisible: boolean) => void;
  onOpenWhatsapp: () => void;
  onSkip: () => void;
}

export function SkipClientNetsuiteIdVerificationModal({
  visible,
  onChangeSkipModalVisibility,
  onOpenWhatsapp,
  onSkip,
}: SkipModalProps) {
  const { areYouSure, modalDescription, goBack, contactUs, skip } = useTranslation().t.alreadyClient.skipModal;
  const whatsappLook = useWhatsappLook();
  return (
    <CustomModal visible={visible} label={areYouSure} style={styles.card}>
      <TypographyLegacy.H3 role="heading">{areYouSure}</TypographyLegacy.H3>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{modalDescription}</TypographyLegacy.Paragraph>
      <View style={styles.actions}>
        <Button.Primary small title={goBack} onPress={() => onChangeSkipModalVisibility(false)} />
        <Button.Secondary {...whatsappLook} title={contactUs} onPress={onOpenWhatsapp} />
        <Button.Tertiary small title={skip} onPress={onSkip} />
      </View>
    </CustomModal>
  );
}

interface HelpModalProps {
  visible: boolean;
  onChangeHelpModalVisibility: (isVisible: boolean) => void;
  onOpenWhatsapp: () => void;
}

export function HelpClientNetsuiteIdVerificationModal({
  visible,
  onChangeHelpModalVisibility,
  onOpenWhatsapp,
}: HelpModalProps) {
  const { t } = useTranslation();
  const { hereYouGo, modalDescription, contactUs } = t.alreadyClient.helpModal;
  // The picture is a square of 60% of the window's width: 240 by 240 on a window 400 wide.
  const side = useWindowDimensions().width * 0.6;
  const whatsappLook = useWhatsappLook();
  return (
    <CustomModal visible={visible} label={hereYouGo} style={styles.card}>
      <IconButton.Tertiary
        iconName="x"
        title={t.common.exit}
        onPress={() => onChangeHelpModalVisibility(false)}
        style={styles.close}
      />
      <Picture source={receiptPNG} style={[styles.picture, { width: side, height: side }]} />
      <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER}>
        {hereYouGo}
      </TypographyLegacy.H3>
      <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>{modalDescription}</TypographyLegacy.Paragraph>
      <Button.Tertiary {...whatsappLook} title={contactUs} onPress={onOpenWhatsapp} />
    </CustomModal>
  );
}

/**
 * The close button is taken out of the flow, so it takes no row and no gap. It is rendered before
 * the picture, and its zIndex keeps it on top where the two overlap.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: gridUnits(2), gap: gridUnits(2) },
  actions: { gap: gridUnits(1), marginTop: gridUnits(1) },
  close: { position: 'absolute', zIndex: 1, top: gridUnits(1), right: gridUnits(1) },
  picture: { alignSelf: 'center' },
});
