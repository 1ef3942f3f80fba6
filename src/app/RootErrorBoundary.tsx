import { Component, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { reportUncaughtError } from '@/platform/uncaughtErrors';

/**
 * An error thrown while drawing or in an effect would go straight to the platform, past the application's own handler.
 * Nothing can be drawn after it: the application waits for its end.
 */
export class RootErrorBoundary extends Component<PropsWithChildren> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  override componentDidCatch(error: unknown) {
    reportUncaughtError(error);
  }

  override render() {
    return this.state.hasFailed ? <ActivityIndicator size="large" style={styles.full} /> : this.props.children;
  }
}

const styles = StyleSheet.create({ full: { flex: 1 } });
