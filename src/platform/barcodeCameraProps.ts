import type { StyleProp, ViewStyle } from 'react-native';

export interface BarcodeRead {
  /** The code's text, unchanged. */
  data: string;
}

export interface BarcodeCameraProps {
  /** A code that stays in sight is reported again and again. */
  onRead: (read: BarcodeRead) => void;
  /** The camera asks for its permission when it is first drawn; this tells that it was not given. */
  onRefused: () => void;
  isTorchOn?: boolean;
  style?: StyleProp<ViewStyle>;
}
