/*
 * Joins the face camera to the selfie page. Each verdict of the camera colours the rim, and a
 * fitting face sets off the capture. The photo's address then lays the picture over the camera,
 * and the button carries it to the documents.
 */
import { useState } from 'react';
import { Picture } from '@/components/pictures/Picture';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import FaceDetectionCamera from './FaceDetectionCamera';
import { CameraFaceLayout, ScanPage, stylesInOval } from './scanLayouts';
import { useCapture } from './useCapture';

/** The selfie is taken by itself, once, when the face first fits. */
export function MrPrestaFaceScan() {
  const texts = useTranslation().t.finances.faceScan;
  const { currentFlow } = useNavigation(RootFlowName.FINANCES_MRPRESTA);
  const [uri, setUri] = useState('');
  const [isValid, setValid] = useState(false);
  const { cameraRef, capture } = useCapture('MrPrestaFaceScan', setUri);

  function onValidation(valid: boolean) {
    setValid(valid);
    // The address stays empty until a photo succeeds, so after a failed capture the next fitting
    // face tries again. Once it is set, no further photo is taken.
    if (valid && !uri) capture();
  }

  return (
    <ScanPage {...texts} onPress={() => currentFlow.pushToDocuments({ faceImagePreview: { uri } })}>
      <CameraFaceLayout isValid={isValid}>
        <FaceDetectionCamera cameraRef={cameraRef} onValidation={onValidation} />
        {uri ? <Picture label={texts.title} source={uri} style={stylesInOval.picture} /> : null}
      </CameraFaceLayout>
    </ScanPage>
  );
}
