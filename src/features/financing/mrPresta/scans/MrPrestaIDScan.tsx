/*
 * Photographs both sides of a card with a single button. Each capture stores its address and shows
 * the photo for a while over the running camera; then the texts move on to the other side. Once
 * both addresses are there, the same button hands them to the documents page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RootFlowName } from '@/navigation/routes';
import { PhotoCamera } from '@/platform/photoCamera';
import { useClock, useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { CameraCardLayout, CardPhoto, ScanPage } from './scanLayouts';
import { useCapture } from './useCapture';

/** Milliseconds that a photo shows. */
const PREVIEW = 3000;

/** Two photos of the identification: first its front, then its back. */
export function MrPrestaIDScan() {
  const texts = useTranslation().t.finances.idScan;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const { clock } = useClock();
  const [{ firstUri, secondUri }, setUris] = useState({ firstUri: '', secondUri: '' });
  const [preview, setPreview] = useState('');

  const { cameraRef, capture, isCapturing } = useCapture('MrPrestaIDScan', (uri) => {
    // The first photo fills firstUri and the next one secondUri; what is already there decides
    // which.
    setUris(firstUri ? { firstUri, secondUri: uri } : { firstUri: uri, secondUri });
    setPreview(uri);
    // Clears the preview only if it still shows this photo. If the second photo comes two seconds
    // after the first, the first timer finds another address and leaves it, so the second keeps
    // its full three seconds.
    void clock.sleep(PREVIEW).then(() => setPreview((shown) => (shown === uri ? '' : shown)));
  });

  // The order matters to the receiver: the front comes first, the back second.
  const handBack = () => currentFlow.pushToDocuments({ cardImagePreview: [{ uri: firstUri }, { uri: secondUri }] });

  // The texts call the back "first".
  const isBack = Boolean(secondUri || (firstUri && !preview));
  // Before the first photo and during its preview the "second" texts show. They change to the
  // "first" ones when that preview ends, and stay so after the second photo.
  const title = isBack ? texts.firstTitle : texts.secondTitle;
  return (
    <ScanPage
      title={title}
      subTitle={isBack ? texts.firstSubTitle : texts.secondSubTitle}
      button={secondUri ? texts.secondButton : texts.firstButton}
      isCapturing={isCapturing}
      onPress={secondUri ? handBack : capture}
    >
      <CameraCardLayout isValid={false}>
        <PhotoCamera ref={cameraRef} facing="back" style={StyleSheet.absoluteFill} />
        {preview ? <CardPhoto uri={preview} label={title} /> : null}
      </CameraCardLayout>
    </ScanPage>
  );
}
