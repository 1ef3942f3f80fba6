import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { brokenLink3DPng } from '@/assets/illustrations/illustrations';
import { isNetworkError } from '@/domain/errors';
import { useReportFailure } from '@/state/errorBus';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { NoNetwork } from '../network/NoNetwork';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

interface ReadFailureProps {
  error: unknown;
  /** The route name under which the failure is reported. */
  screen?: string;
  /** May be a read's own `refetch`. */
  onRetry: () => unknown;
  /** Raises no alert. */
  silent?: boolean;
  /** It has only the lower part of its screen: on a small phone the picture gives way to the button. */
  sharesScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Points. */
const LOW_WINDOW = 700;

/** Stands where a read failed with nothing to show. Ask for the error before calling a list empty. */
export function ReadFailure({ error, screen, onRetry, silent, sharesScreen, style }: ReadFailureProps) {
  const { t } = useTranslation();
  const compact = useWindowDimensions().height < LOW_WINDOW && sharesScreen;
  const isOffline = isNetworkError(Object(error));
  useReportFailure(isOffline || silent ? undefined : error, screen);

  const retry = () => void onRetry();
  if (isOffline) return <NoNetwork style={style} compact={compact} onRetry={retry} />;
  return (
    <View role="alert" style={[styles.panel, style]}>
      {!compact && <Picture source={brokenLink3DPng} style={styles.picture} />}
      <TypographyLegacy.H4 alignment={FontAlignment.CENTER}>{t.common.somethingWentWrong}</TypographyLegacy.H4>
      <Button.Secondary title={t.common.retry} onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: gridUnits(3), padding: gridUnits(2) },
  picture: { width: gridUnits(15), height: gridUnits(15) },
});
