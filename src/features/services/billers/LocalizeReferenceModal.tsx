import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { defaultReferencePNG } from '@/assets/services/pictures';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useBottomSheetComponent } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { BillerLogo } from '../shared/BillerLogo';

interface LocalizeReferenceModalProps {
  billerName: string;
  billerImage?: string | null;
  referenceImage?: string | null;
  isVisible: boolean;
  onConfirmButtonPress: () => void;
}

/** Shows where a bill has its reference. */
export function LocalizeReferenceModal({
  billerName,
  billerImage,
  referenceImage,
  isVisible,
  onConfirmButtonPress,
}: LocalizeReferenceModalProps) {
  const { t } = useTranslation();
  const { BottomSheet } = useBottomSheetComponent();
  const { height } = useWindowDimensions();
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onConfirmButtonPress}
      height={height * 0.8}
      // Else it opens too low for its button on a small phone.
      initialModalHeightForce={Math.min(height * 0.8, WHOLE_HEIGHT)}
      showLabel
      label={t.scanReferenceModal.defaultLabel}
      content={
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.biller}>
            <BillerLogo image={billerImage} name={billerName} />
            <TypographyLegacy.Paragraph style={styles.name}>{billerName}</TypographyLegacy.Paragraph>
          </View>
          <View style={styles.panel}>
            <Picture
              source={referenceImage || defaultReferencePNG}
              label={t.serviceControls.referencePicture}
              contentFit="contain"
              style={styles.picture}
            />
          </View>
          <Button.Primary title={t.scanReferenceModal.understand} onPress={onConfirmButtonPress} />
        </ScrollView>
      }
    />
  );
}

/** Points that the sheet needs. */
const WHOLE_HEIGHT = 440;

const styles = StyleSheet.create({
  content: { gap: gridUnits(2), padding: gridUnits(2) },
  biller: { flexDirection: 'row', alignItems: 'center', gap: gridUnits(2) },
  name: { flex: 1 },
  panel: {
    alignItems: 'center',
    padding: gridUnits(2),
    borderRadius: gridUnits(1),
    backgroundColor: COLORS.SURFACE[300],
  },
  picture: { width: gridUnits(24), height: gridUnits(24) },
});
