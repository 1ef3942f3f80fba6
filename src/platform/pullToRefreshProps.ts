import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  onRefresh: () => void;
  /** Keeps the indicator in sight. */
  refreshing?: boolean;
  color: string;
  backgroundColor?: string;
  /** The scroll view hands in these two. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
