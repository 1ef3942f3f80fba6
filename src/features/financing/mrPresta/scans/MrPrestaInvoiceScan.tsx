/*
 * Takes a photo and hands it over with the same button. While there is no address a press
 * captures; afterwards the photo covers the camera and a press carries the address to the
 * documents. A failed capture leaves the address empty, so the user can press again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RootFlowName } from '@/navigation/routes';
import { PhotoCamera } from '@/platform/photoCamera';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { CameraCardLayout, CardPhoto, ScanPage } from './scanLayouts';
import { useCapture } from './useCapture';

/** One photo of the proof of address. */
export function MrPrestaInvoiceScan() {
  // The button's words are borrowed from the identification scan, and set after the spread so that
  // they prevail.
  const { invoiceScan, idScan } = useTranslation().t.finances;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const [uri, setUri] = useState('');
  const { cameraRef, capture, isCapturing } = useCapture('MrPrestaInvoiceScan', setUri);

  return (
    <ScanPage
      {...invoiceScan}
      button={uri ? idScan.secondButton : idScan.firstButton}
      isCapturing={isCapturing}
      onPress={uri ? () => currentFlow.pushToDocuments({ invoiceImagePreview: { uri } }) : capture}
    >
      <CameraCardLayout isValid={false} isInvoice>
        <PhotoCamera ref={cameraRef} facing="back" style={StyleSheet.absoluteFill} />
        {uri ? <CardPhoto uri={uri} label={invoiceScan.title} /> : null}
      </CameraCardLayout>
    </ScanPage>
  );
}
