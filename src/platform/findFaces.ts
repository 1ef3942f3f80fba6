import FaceDetection from '@react-native-ml-kit/face-detection';
import { Platform } from 'react-native';
import type { Face } from './photoCameraProps';

type FindFaces = (picture: { uri: string; width: number; height: number }) => Promise<Face[]>;

const withKit: FindFaces = async ({ uri, ...sides }) => {
  // The kit sees the picture upright, however its file is turned.
  const width = Math.min(sides.width, sides.height);
  const height = Math.max(sides.width, sides.height);
  const faces = await FaceDetection.detect(uri, { landmarkMode: 'all', classificationMode: 'all' });
  return faces.map(({ frame, rotationY }) => ({
    bounds: {
      origin: { x: (frame.left - width / 2) / width, y: (frame.top - height / 2) / width },
      size: { width: frame.width / width, height: frame.height / width },
    },
    yawAngle: rotationY,
  }));
};

/** Nothing on an iPhone: package.json keeps the kit out of there, as it would shut out the simulator on Apple silicon. */
export const findFaces = Platform.OS === 'android' ? withKit : undefined;
