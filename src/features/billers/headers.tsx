import type { ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { Picture } from '@/components/pictures/Picture';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';

interface HeaderProps {
  onGoBack: () => void;
}

function BackArrow({ onGoBack, color = COLORS.SURFACE[700] }: HeaderProps & { color?: string }) {
  const { t } = useTranslation();
  return <HeaderButton icon="arrow-narrow-left" label={t.common.return} color={color} onPress={onGoBack} />;
}

export function HeaderOnlyBack({ onGoBack }: HeaderProps) {
  const { top } = useSafeArea();
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  return (
    <View style={{ paddingTop: top, backgroundColor: COLORS.SURFACE[200] }}>
      <BackArrow onGoBack={onGoBack} />
    </View>
  );
}

export function HeaderWithImage({ onGoBack, imageSource }: HeaderProps & { imageSource: ImageProps['source'] }) {
  const { top } = useSafeArea();
  return (
    <View style={[styles.withImage, { paddingTop: top + gridUnits(2) }]}>
      <View style={[styles.corner, { top }]}>
        <BackArrow onGoBack={onGoBack} />
      </View>
      <Picture source={imageSource} contentFit="contain" style={styles.image} />
    </View>
  );
}

export function HeaderPayBiller({ onGoBack, headerTitle }: HeaderProps & { headerTitle: string }) {
  const { top } = useSafeArea();
  const white = COLORS.SURFACE[100];
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.balance}>
        <BackArrow onGoBack={onGoBack} color={white} />
      </View>
      <TypographyLegacy.Headline
        role="heading"
        color={FontColor.WHITE}
        alignment={FontAlignment.CENTER}
        numberOfLines={1}
        style={styles.title}
      >
        {headerTitle}
      </TypographyLegacy.Headline>
      <View aria-hidden style={styles.icons}>
        <TablerIcon name="search" color={white} />
        <TablerIcon name="calculator" color={white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  withImage: { alignItems: 'center', paddingHorizontal: 14 },
  corner: { position: 'absolute', left: 0 },
  image: { width: gridUnits(12), height: gridUnits(12) },
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: COLORS.PRIMARY[500] },
  /** As wide as the icons, so that the title stands in the middle. */
  balance: { width: gridUnits(8) },
  title: { flex: 1 },
  icons: { width: gridUnits(8), flexDirection: 'row', gap: gridUnits(1) },
});
