import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  /** What a screen reader calls it. */
  title: string;
  uri: string;
  /** An encoded form. With it the page is asked for by POST, and again whenever it changes. */
  formBody?: string;
  /** A load has ended, well or badly. */
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}
