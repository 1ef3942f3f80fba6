import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { bulbOnPNG } from '@/assets/illustrations/illustrations';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { showAlert } from '@/platform/alert';
import { BarcodeCamera } from '@/platform/barcodeCamera';
import type { BarcodeRead } from '@/platform/barcodeCameraProps';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useDarkStatusBar } from '../shared/useDarkStatusBar';
import { ScanBarcodeMask, TOP_BAND } from './ScanBarcodeMask';

interface HeaderProps {
  title?: string;
  onBackButtonPress: () => void;
}

interface FooterProps {
  showLocalizeReferenceButton?: boolean;
  onLocalizeReferencePress?: () => void;
  onEnterReferencePress: () => void;
}

interface ScanBarcodeProps extends HeaderProps, FooterProps {
  onScanBarcode: (read: BarcodeRead) => void;
}

export function ScanBarcode({ title = '', onBackButtonPress, onScanBarcode, ...footer }: ScanBarcodeProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeArea();
  const { height } = useWindowDimensions();
  const [isTorchOn, setIsTorchOn] = useState(false);
  useDarkStatusBar({ color: COLORS.SURFACE[900], restores: true });

  // On a small phone the frame gives way to the buttons.
  const frameHeight = Math.min(height * 0.7 - gridUnits(3), height - top - bottom - TOP_BAND - FOOTER);
  return (
    <View style={[styles.ground, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.view}>
        <BarcodeCamera
          isTorchOn={isTorchOn}
          onRead={onScanBarcode}
          onRefused={() => showAlert(t.serviceControls.cameraRefused)}
          style={StyleSheet.absoluteFill}
        />
        <ScanBarcodeMask frameHeight={frameHeight} />
        <ScanBarcodeHeader {...{ title, onBackButtonPress, isTorchOn }} onTorchPress={() => setIsTorchOn(!isTorchOn)} />
        <ScanBarcodeFooter {...footer} />
      </View>
    </View>
  );
}

function ScanBarcodeHeader({
  title,
  onBackButtonPress,
  isTorchOn,
  onTorchPress,
}: HeaderProps & { isTorchOn: boolean; onTorchPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <Touchable aria-label={t.common.return} onPress={onBackButtonPress} style={styles.round}>
        <TablerIcon name="arrow-narrow-left" color={COLORS.WHITE} />
      </Touchable>
      <TypographyLegacy.CaptionSemiBold
        role="heading"
        color={FontColor.WHITE}
        alignment={FontAlignment.CENTER}
        style={styles.title}
      >
        {title}
      </TypographyLegacy.CaptionSemiBold>
      <Touchable
        role="switch"
        aria-label={t.serviceControls.torch}
        aria-checked={isTorchOn}
        onPress={onTorchPress}
        style={styles.round}
      >
        {isTorchOn ? (
          <Picture source={bulbOnPNG} style={styles.bulb} />
        ) : (
          <TablerIcon name="bulb" color={COLORS.WHITE} />
        )}
      </Touchable>
    </View>
  );
}

function ScanBarcodeFooter({
  showLocalizeReferenceButton = false,
  onLocalizeReferencePress,
  onEnterReferencePress,
}: FooterProps) {
  const { localizeReference, enterReference } = useTranslation().t.serviceAndChargesScanBarcodeScreen;
  return (
    <View style={styles.footer}>
      {showLocalizeReferenceButton && (
        <Touchable onPress={onLocalizeReferencePress} style={styles.link}>
          <TypographyLegacy.Headline color={FontColor.WHITE} alignment={FontAlignment.CENTER}>
            {localizeReference}
          </TypographyLegacy.Headline>
        </Touchable>
      )}
      <Button.Primary
        title={enterReference}
        icon="hand-finger"
        typographyProps={{ size: 14 }}
        onPress={onEnterReferencePress}
      />
    </View>
  );
}

const FOOTER = gridUnits(15);

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: COLORS.SURFACE[900] },
  view: { flex: 1, justifyContent: 'space-between' },
  header: {
    height: TOP_BAND,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    paddingHorizontal: gridUnits(2),
  },
  title: { flex: 1 },
  round: { padding: gridUnits(1.5), borderRadius: gridUnits(3), backgroundColor: COLORS.SURFACE[900] },
  bulb: { width: gridUnits(3), height: gridUnits(3) },
  footer: { height: FOOTER, justifyContent: 'flex-end', padding: gridUnits(2), paddingTop: 0 },
  link: { padding: gridUnits(1.5) },
});
