import { RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './pullToRefreshProps';

/** The `refreshControl` of a scroll view or a list. */
export const PullToRefresh = ({ refreshing = false, color, backgroundColor, ...others }: PullToRefreshProps) => (
  <RefreshControl
    {...others}
    refreshing={refreshing}
    colors={[color]}
    tintColor={color}
    progressBackgroundColor={backgroundColor}
  />
);
