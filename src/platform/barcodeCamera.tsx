import { Camera, CameraView, type BarcodeType } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BarcodeCameraProps } from './barcodeCameraProps';

/** An iPhone reads only the formats that are named. */
const barcodeTypes: BarcodeType[] = [
  'aztec',
  'codabar',
  'code39',
  'code93',
  'code128',
  'datamatrix',
  'ean8',
  'ean13',
  'itf14',
  'pdf417',
  'qr',
  'upc_a',
  'upc_e',
];

/** The back camera's live picture, reading bar codes of any format for as long as it is drawn. */
export function BarcodeCamera({ onRead, onRefused, isTorchOn = false, style }: BarcodeCameraProps) {
  const [isAllowed, setIsAllowed] = useState(false);
  const hear = useEffectEvent((granted: boolean) => (granted ? setIsAllowed(true) : onRefused()));
  useEffect(() => {
    let isDrawn = true;
    Camera.requestCameraPermissionsAsync().then(
      ({ granted }) => isDrawn && hear(granted),
      () => isDrawn && hear(false),
    );
    return () => {
      isDrawn = false;
    };
  }, []);

  return (
    <View style={style}>
      {isAllowed && (
        <CameraView
          enableTorch={isTorchOn}
          barcodeScannerSettings={{ barcodeTypes }}
          onBarcodeScanned={({ data }) => onRead({ data })}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
