import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { arrowLeftPNG } from '@/assets/illustrations/illustrations';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { getPixelsHeight, getPixelsWidth } from '../tokens/pixels';
import { FONT_COLOR, Typography } from '../typography/Typography';
import { Picture } from '../pictures/Picture';
import { Touchable } from '../buttons/Touchable';

export interface BaseHeaderSimpleProps {
  title?: string;
  /** In place of the title. */
  centerContent?: ReactNode;
  /** Default: a white back arrow; null shows nothing. */
  leftContent?: ReactNode;
  /** Without it the left content takes no touch. */
  onPressLeftContent?: () => void;
  rightContent?: ReactNode;
  /** Of the bar below the phone's status bar. */
  headerStyle?: StyleProp<ViewStyle>;
  rootStyle?: StyleProp<ViewStyle>;
}

const backArrow = (
  <Picture
    testID="default-left-arrow-icon"
    source={arrowLeftPNG}
    contentFit="contain"
    style={{ width: getPixelsWidth(32), height: getPixelsWidth(32) }}
  />
);

/** A blue bar whose centre stays in the middle, whatever stands at its sides. */
export function BaseHeaderSimple({
  title = '',
  centerContent,
  leftContent = backArrow,
  onPressLeftContent,
  rightContent,
  headerStyle,
  rootStyle,
}: BaseHeaderSimpleProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  return (
    <View style={[styles.root, rootStyle]}>
      <View style={[styles.bar, { marginTop: top }, headerStyle]}>
        {centerContent ?? (
          <Typography.Headline
            testID="title-text-component"
            role="heading"
            color={FONT_COLOR.WHITE}
            numberOfLines={1}
            style={styles.title}
          >
            {title}
          </Typography.Headline>
        )}
        {onPressLeftContent ? (
          <Touchable
            aria-label={t.common.return}
            hitSlop={getPixelsWidth(16)}
            onPress={onPressLeftContent}
            style={[styles.side, styles.left]}
          >
            {leftContent}
          </Touchable>
        ) : (
          <View style={[styles.side, styles.left]}>{leftContent}</View>
        )}
        <View style={[styles.side, styles.right]}>{rightContent}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { backgroundColor: COLORS.PRIMARY[500] },
  /** No padding: on a short phone the bar shrinks more than its title, which would be cut. */
  bar: { height: getPixelsHeight(48), alignItems: 'center', justifyContent: 'center' },
  title: { marginHorizontal: getPixelsWidth(56) },
  side: { position: 'absolute' },
  left: { left: getPixelsWidth(12) },
  right: { right: getPixelsWidth(12) },
});
