import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontAlignment, TypographyLegacy } from '../typography/TypographyLegacy';
import { Touchable } from '../buttons/Touchable';

interface FullScreenHeaderProps {
  headerFadeEffect: StyleProp<AnimatedStyle<ViewStyle>>;
  label: string;
  handleClose: () => void;
  /** Points below the top inset. */
  height: number;
  /** Out of sight, it is out of reach too. */
  isShown: boolean;
}

/** Slides in from the top as a sheet is drawn up to full screen. */
export function FullScreenHeader({ headerFadeEffect, label, handleClose, height, isShown }: FullScreenHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.header, { height: height + top }, headerFadeEffect]}>
      <View style={[styles.row, { height }]}>
        <TypographyLegacy.Headline
          role={label ? 'heading' : undefined}
          alignment={FontAlignment.CENTER}
          numberOfLines={1}
          style={styles.title}
        >
          {label}
        </TypographyLegacy.Headline>
        <Touchable aria-label={t.common.close} disabled={!isShown} onPress={handleClose} style={styles.close}>
          <TablerIcon name="x" size={gridUnits(3)} color={COLORS.SURFACE[700]} />
        </Touchable>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    backgroundColor: COLORS.SURFACE[100],
    elevation: 5,
    shadowColor: COLORS.PRIMARY[800],
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
  },
  row: { justifyContent: 'center' },
  title: { marginHorizontal: gridUnits(7) },
  close: {
    position: 'absolute',
    right: 0,
    width: gridUnits(6),
    height: gridUnits(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
