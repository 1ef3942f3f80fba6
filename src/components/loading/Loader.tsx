import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type ActivityIndicatorProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';

interface LoaderProps extends ViewProps {
  activityIndicatorProps?: ActivityIndicatorProps;
}

/** A large spinner in the middle of the room that is left. */
export function Loader({ activityIndicatorProps, ...others }: LoaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.centred} {...others}>
      <ActivityIndicator
        size="large"
        accessibilityLabel={t.common.loading}
        color={COLORS.PRIMARY[500]}
        {...activityIndicatorProps}
      />
    </View>
  );
}

interface LoadingWrapperProps {
  isLoading?: boolean;
  children?: ReactNode;
  /** Of the spinner's container. */
  style?: StyleProp<ViewStyle>;
  loaderProps?: ActivityIndicatorProps;
}

/** The spinner while loading, then the children as they are. */
export function LoadingWrapper({ isLoading = false, children, style, loaderProps }: LoadingWrapperProps) {
  return isLoading ? <Loader style={[styles.centred, style]} activityIndicatorProps={loaderProps} /> : children;
}

const styles = StyleSheet.create({
  centred: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
