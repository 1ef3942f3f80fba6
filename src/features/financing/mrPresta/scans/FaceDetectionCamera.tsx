/*
 * Shows the front camera and tells its owner, at each detection, whether the first face fits an
 * undrawn guide. The guide's rectangle is measured at layout and kept in a ref; until then no face
 * is judged.
 */
import { memo, useRef, type Ref } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { PhotoCamera } from '@/platform/photoCamera';
import type { Face, PhotoCameraHandle } from '@/platform/photoCameraProps';
import { inLayoutUnits, isFaceValid } from './faceFit';
import { stylesInOval } from './scanLayouts';

interface FaceDetectionCameraProps {
  cameraRef: Ref<PhotoCameraHandle>;
  /** Whether the first face in sight fits; it hears nothing while there is none. */
  onValidation: (valid: boolean) => void;
}

function FaceDetectionCamera({ cameraRef, onValidation }: FaceDetectionCameraProps) {
  // A ref, since a new measure needs no redraw and judge reads it only when faces arrive.
  const guide = useRef<LayoutRectangle>(undefined);

  function judge([face]: Face[]) {
    if (face && guide.current) onValidation(isFaceValid(inLayoutUnits(face, guide.current), guide.current));
  }

  return (
    <View style={StyleSheet.absoluteFill}>
      <PhotoCamera ref={cameraRef} facing="front" mirrorImage onFacesDetected={judge} style={stylesInOval.picture} />
      <View
        onLayout={({ nativeEvent }) => {
          guide.current = nativeEvent.layout;
        }}
        style={styles.guide}
      />
    </View>
  );
}

export default memo(FaceDetectionCamera);

/**
 * In a parent of 200 by 200 the guide lies at x -20, y 25, and is 240 wide and 170 high.
 */
const styles = StyleSheet.create({
  guide: { position: 'absolute', top: '12.5%', left: '-10%', width: '120%', height: '85%' },
});
