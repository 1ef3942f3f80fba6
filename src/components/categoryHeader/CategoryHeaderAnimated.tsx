import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { BillerCategoryType } from '@/domain/sales/vocabulary';
import { useIsFocused, useSafeArea } from '@/ports/accessors';
import type { CategoryHeaderProps } from '@/ports/components';
import { useTranslation } from '@/texts/TranslationProvider';
import { HeaderButton } from '../headers/HeaderButton';
import { StatusBarStyle, useStatusBarContext } from '../statusBar/StatusBarProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { FontColor, TypographyLegacy } from '../typography/TypographyLegacy';

const looks = {
  PRODUCT: { color: COLORS.WARNING[600], icon: 'basket', title: 'productsWithCard' },
  TOP_UP: { color: COLORS.SUCCESS[600], icon: 'device-mobile', title: 'cellphoneMinutes' },
  UTILITY: { color: COLORS.SECONDARY_PURPLE[600], icon: 'receipt', title: 'services' },
  GIFT_CARD: { color: COLORS.SECONDARY_YELLOW[600], icon: 'device-tv', title: 'giftCards' },
} as const satisfies Record<BillerCategoryType, { color: string; icon: TablerIconName; title: string }>;

/** A header in the colour of what is sold. Without its icon it is lower. */
export function CategoryHeaderAnimated({ onGoBack, category, hideIcon }: CategoryHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const { setStyle } = useStatusBarContext();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) setStyle(StatusBarStyle.LIGHT_CONTENT);
  }, [isFocused, setStyle]);

  const hidden = useSharedValue(hideIcon ? 1 : 0);
  useEffect(() => {
    hidden.set(withTiming(hideIcon ? 1 : 0, { duration: 250 }));
  }, [hideIcon, hidden]);
  const block = useAnimatedStyle(() => ({ height: interpolate(hidden.get(), [0, 1], [88, 48]) }));
  const icon = useAnimatedStyle(() => ({ opacity: 1 - hidden.get() }));
  const title = useAnimatedStyle(() => ({ transform: [{ translateY: -28 * hidden.get() }] }));

  const look = looks[category];
  return (
    <View style={{ paddingTop: top, backgroundColor: look.color }}>
      <Animated.View style={[styles.block, block]}>
        <Animated.View style={icon}>
          <TablerIcon name={look.icon} color={COLORS.SURFACE[100]} />
        </Animated.View>
        <Animated.View style={[styles.title, title]}>
          <TypographyLegacy.Headline role="heading" color={FontColor.WHITE}>
            {t.home[look.title]}
          </TypographyLegacy.Headline>
        </Animated.View>
      </Animated.View>
      <View style={[styles.back, { top }]}>
        <HeaderButton icon="arrow-narrow-left" label={t.common.return} color={COLORS.SURFACE[100]} onPress={onGoBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: gridUnits(1.5) },
  title: { marginTop: gridUnits(0.5) },
  back: { position: 'absolute', left: 0 },
});
