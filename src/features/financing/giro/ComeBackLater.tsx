import { StyleSheet } from 'react-native';
import { Loader } from '@/components/loading/Loader';
import { getPixelsHeight } from '@/components/tokens/pixels';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSubmit } from '@/state/hooks/useSubmit';
import { LaterButton } from '../shared/LaterButton';

interface ComeBackLaterProps {
  /** Saves the page, and tells whether that was done. */
  onPress: () => Promise<boolean>;
  isLoading: boolean;
}

/** Leaves the application for the marketplace, once what was typed is safe. */
export function ComeBackLater({ onPress, isLoading }: ComeBackLaterProps) {
  const { currentFlow } = useNavigation(RootFlowName.MARKETPLACE);
  const { leave } = useLeaving();
  const { submit, isSubmitting } = useSubmit(async () => {
    if (await onPress()) leave(() => currentFlow.backToRestock());
  });
  return isLoading || isSubmitting ? (
    <Loader style={styles.box} />
  ) : (
    <LaterButton onPress={() => submit()} style={styles.box} />
  );
}

const styles = StyleSheet.create({ box: { height: getPixelsHeight(48), justifyContent: 'center' } });
