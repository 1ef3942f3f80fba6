import type { ImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brokenLink3DPng } from '@/assets/illustrations/illustrations';
import { SafeAreaScreen } from '../layout/SafeAreaScreen';
import { Loader } from '../loading/Loader';
import { gridUnits } from '../tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '../typography/TypographyLegacy';
import { useTranslation } from '@/texts/TranslationProvider';
import { ActionPair } from '../buttons/ActionPair';
import { Picture } from '../pictures/Picture';

interface StatusScreenProps {
  picture: ImageProps['source'];
  /** Of the picture, in points. */
  size: number;
  title: string;
  text: ReactNode;
  /** An answer is waited for. */
  isBusy?: boolean;
  /** What leads on. */
  children?: ReactNode;
}

/** How something stands: a picture and a few words. */
export const StatusScreen = ({ picture, size, title, text, isBusy, children }: StatusScreenProps) => (
  <SafeAreaScreen withTopOffset withoutBottomOffset={false} style={styles.screen}>
    <View style={styles.middle}>
      <Picture source={picture} style={{ width: size, height: size }} />
      <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER} style={styles.title}>
        {title}
      </TypographyLegacy.H2>
      <TypographyLegacy.Paragraph color={FontColor.SURFACE600} alignment={FontAlignment.CENTER}>
        {text}
      </TypographyLegacy.Paragraph>
      {isBusy && <Loader style={styles.busy} />}
    </View>
    {children}
  </SafeAreaScreen>
);

export interface RequestFailedProps {
  onPressCancelButton: () => void;
  onPressRetryButton: () => void;
}

export function RequestFailed({
  size,
  onPressCancelButton,
  onPressRetryButton,
}: RequestFailedProps & { size: number }) {
  const { t } = useTranslation();
  const { ourError, somethingWentWrong } = t.checkCoverage;
  return (
    <StatusScreen picture={brokenLink3DPng} size={size} title={ourError} text={somethingWentWrong}>
      <ActionPair title={t.common.retry} onPress={onPressRetryButton} onCancel={onPressCancelButton} />
    </StatusScreen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: gridUnits(2) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  busy: { marginTop: gridUnits(3) },
  title: { marginTop: gridUnits(3), marginBottom: gridUnits(1) },
});
