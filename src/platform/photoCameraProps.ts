import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface CaptureOptions {
  /** From 0 to 1. */
  quality: number;
}

export interface PhotoCameraHandle {
  /** Upright, as the phone is held. */
  takePictureAsync(options: CaptureOptions): Promise<{ uri: string }>;
}

export interface Face {
  bounds: { origin: { x: number; y: number }; size: { width: number; height: number } };
  /** Degrees that the head is turned aside. */
  yawAngle?: number;
}

export interface PhotoCameraProps {
  ref?: Ref<PhotoCameraHandle>;
  facing: 'front' | 'back';
  /** Its photos show what a mirror would. */
  mirrorImage?: boolean;
  /**
   * Hears again and again of the faces in sight. They are measured in widths of the picture, from its middle, since
   * that holds whatever the picture's shape.
   */
  onFacesDetected?: (faces: Face[]) => void;
  style?: StyleProp<ViewStyle>;
}
