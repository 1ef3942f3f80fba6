import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { useReportFailure } from '@/state/errorBus';
import { HeaderOnlyBack } from './headers';

interface UnreadProps {
  read: { isPending: boolean; error: unknown; refetch: () => unknown };
  /** For a screen that draws its own header once it is filled. */
  onGoBack?: () => void;
}

/** Stands for a screen whose read is still on its way, or has left it nothing to show. */
export const Unread = ({ read, onGoBack }: UnreadProps) => (
  <SafeAreaScreen withoutBottomOffset={false}>
    {onGoBack && <HeaderOnlyBack onGoBack={onGoBack} />}
    <ScrollView contentContainerStyle={styles.page}>
      {read.isPending ? <Loader /> : <ReadFailure error={read.error} onRetry={read.refetch} />}
    </ScrollView>
  </SafeAreaScreen>
);

/** The failure of a read whose former answer is still shown. One with nothing to show is left to `ReadFailure`. */
export const useReportFailedRefresh = (read: { isRefetchError: boolean; error: unknown }) =>
  useReportFailure(read.isRefetchError ? read.error : undefined);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
