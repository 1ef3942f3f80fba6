import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { noNetworkPNG } from '@/assets/illustrations/illustrations';
import { useTranslation } from '@/texts/TranslationProvider';
import { Button } from '../buttons/Button';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import { Picture } from '../pictures/Picture';

export interface NoNetworkProps {
  style?: StyleProp<ViewStyle>;
  onRetry?: () => void;
  /** Leaves out the picture. */
  compact?: boolean;
}

/** Stands where something could not be read for want of a connection. */
export function NoNetwork({ style, onRetry, compact }: NoNetworkProps) {
  const { t } = useTranslation();
  const side = useWindowDimensions().width / 2;
  return (
    <View style={[styles.panel, style]} role="alert">
      {!compact && (
        <Picture source={noNetworkPNG} contentFit="contain" style={[styles.picture, { width: side, height: side }]} />
      )}
      <TypographyLegacy.H2 alignment={FontAlignment.CENTER} style={styles.title}>
        {t.noNetwork.thereIsNoConnection}
      </TypographyLegacy.H2>
      <TypographyLegacy.Paragraph alignment={FontAlignment.CENTER} style={styles.text}>
        {t.noNetwork.checkYourConnection}
      </TypographyLegacy.Paragraph>
      {onRetry && <Button.Secondary title={t.common.retry} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.SURFACE[100],
    padding: gridUnits(2),
  },
  /** Gives way to the button below a list's bars on a small phone. */
  picture: { flexShrink: 1, marginBottom: gridUnits(3) },
  title: { marginBottom: gridUnits(2) },
  text: { marginBottom: gridUnits(6) },
});
