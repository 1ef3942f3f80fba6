import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { barcodePicture } from '@/assets/billers/pictures';
import { Button } from '@/components/buttons/Button';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { CustomModal } from '@/components/modals/CustomModal';
import { PageWindow } from '@/components/modals/ScreenWindow';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { SellBillerFlowScreen } from '@/navigation/routes';
import type { BillerSaleParams } from '@/navigation/saleParams';
import { showAlert } from '@/platform/alert';
import { useParams, useSafeArea } from '@/ports/accessors';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderWithImage } from '../headers';
import { useBillersRepositoryBiller } from '../operations';
import { Unread, useReportFailedRefresh } from '../Unread';
import { DocumentInputCard } from './DocumentInputCard';
import { ScanCamera } from './ScanCamera';

interface ScanBarcodeContentProps {
  pushToPayBiller: (params: BillerSaleParams) => void;
  goToPreviousScreen: () => void;
}

export function ScanBarcodeContent({ pushToPayBiller, goToPreviousScreen }: ScanBarcodeContentProps) {
  const { t } = useTranslation();
  const { payingWith, billerId, billerVariantId, category } = useParams(SellBillerFlowScreen.SCAN_BARCODE);
  const { bottom } = useSafeArea();
  const read = useBillersRepositoryBiller(billerId);
  const { billerDetails } = read;
  const [isCameraOpen, setIsCameraOpen] = useState(false);
  const [isTimedOut, setIsTimedOut] = useState(false);
  useReportFailedRefresh(read);
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  useSetScreenAnalytics(SellBillerFlowScreen.SCAN_BARCODE);

  const closeCamera = () => setIsCameraOpen(false);
  function openCamera() {
    setIsTimedOut(false);
    setIsCameraOpen(true);
  }
  function pay(referenceNumber: string) {
    setIsTimedOut(false);
    pushToPayBiller({ referenceNumber, payingWith, billerId, billerVariantId, category });
  }

  if (!billerDetails) return <Unread read={read} onGoBack={goToPreviousScreen} />;
  const texts = t.scanBarcode;
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]}>
      <HeaderWithImage imageSource={billerDetails.logo} onGoBack={goToPreviousScreen} />
      <ScrollView
        style={styles.card}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + gridUnits(2) }]}
      >
        <TypographyLegacy.H3 role="heading" alignment={FontAlignment.CENTER}>
          {texts.title(billerDetails.name)}
        </TypographyLegacy.H3>
        <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
          {texts.captureBarcodeInReceipt}
        </TypographyLegacy.Paragraph>
        <DocumentInputCard source={barcodePicture} label={texts.scanBarcode} onPress={openCamera} style={styles.code} />
        <View style={styles.buttons}>
          <Button.Primary title={texts.captureButton} styleTypography={styles.long} onPress={openCamera} />
          <Button.Tertiary
            title={texts.introduceManuallyButton}
            styleTypography={styles.long}
            onPress={() => pay('')}
          />
        </View>
      </ScrollView>
      <PageWindow
        visible={isCameraOpen}
        animationType="slide"
        aria-label={texts.scanBarcode}
        onRequestClose={closeCamera}
      >
        {isCameraOpen && (
          <ScanCamera
            onRead={pay}
            onTimeOut={() => setIsTimedOut(true)}
            onRefused={() => showAlert('Error', t.common.needCameraPermission)}
            onClose={closeCamera}
          />
        )}
      </PageWindow>
      <CustomModal.Horizontal
        visible={isTimedOut}
        title={texts.titleErrorCapture}
        leftActionLabel={texts.leftErrorCapture}
        leftAction={() => pay('')}
        rightActionLabel={texts.rightErrorCapture}
        rightAction={openCamera}
      >
        <TypographyLegacy.Paragraph color={FontColor.MEDIUM}>
          {texts.descriptionErrorCapture}
        </TypographyLegacy.Paragraph>
      </CustomModal.Horizontal>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: gridUnits(2),
    borderTopLeftRadius: gridUnits(3),
    borderTopRightRadius: gridUnits(3),
    elevation: 4,
    backgroundColor: COLORS.SURFACE[100],
  },
  content: { flexGrow: 1, gap: gridUnits(2), paddingHorizontal: gridUnits(2), paddingTop: gridUnits(4) },
  code: { width: 240, height: 120 },
  /** On a narrow phone these titles need the buttons' padding to stay on one line. */
  long: { marginHorizontal: gridUnits(-2), textAlign: 'center' },
  buttons: { marginTop: 'auto', gap: gridUnits(1.5) },
});
