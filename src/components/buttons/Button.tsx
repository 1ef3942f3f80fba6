import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { brandSpinner, SPINNER_LAYER, whiteSpinner } from '@/assets/animations/spinner';
import { useAnimationComponent } from '@/ports/accessors';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import {
  FontAlignment,
  FontSize,
  FontWeight,
  TypographyLegacy,
  type TypographyLegacyProps,
} from '../typography/TypographyLegacy';
import { HybridPressable, type HybridPressableProps } from './HybridPressable';
import { usePressed } from './usePressed';

export interface ButtonProps extends Omit<HybridPressableProps, 'children' | 'focusColor' | 'disabled'> {
  title: string;
  disabled?: boolean;
  /** Takes no touches and shows a spinner. */
  isLoading?: boolean;
  small?: boolean;
  icon?: TablerIconName;
  iconSize?: number;
  styleTypography?: StyleProp<TextStyle>;
  /** Given to the title last, so they can replace anything of it. */
  typographyProps?: TypographyLegacyProps;
}

interface PrimaryProps extends ButtonProps {
  squared?: boolean;
  colorLoading?: string;
}

interface SecondaryProps extends ButtonProps {
  rightIcon?: TablerIconName;
}

interface TertiaryProps extends SecondaryProps {
  squared?: boolean;
  transparent?: boolean;
  danger?: boolean;
  /** Of title and icons, in every state. */
  color?: string;
  /** In place of the left icon. */
  imageComponent?: ReactElement;
}

interface FaceProps extends ButtonProps {
  focusColor: string;
  titleColor: string;
  iconColor: string;
  titleAlignment?: TypographyLegacyProps['alignment'];
  /** Space at each side of the title and the icons. */
  gap?: number;
  spinner: ReactElement;
  left?: ReactElement | null;
  rightIcon?: TablerIconName;
}

/** The row that all labelled buttons share: spinner, left icon, title, right icon. */
function Face({
  title,
  disabled = false,
  isLoading = false,
  small = false,
  icon,
  iconSize = gridUnits(3),
  styleTypography,
  typographyProps,
  titleColor,
  iconColor,
  titleAlignment = FontAlignment.CENTER,
  gap = gridUnits(0.5),
  spinner,
  left = icon ? <TablerIcon name={icon} size={iconSize} color={iconColor} style={{ marginHorizontal: gap }} /> : null,
  rightIcon,
  ...others
}: FaceProps) {
  // The spinner takes the padding's room, not the title's, which would break into two lines.
  const outside = -paddingOf(small);
  return (
    <HybridPressable
      aria-busy={isLoading}
      aria-disabled={disabled || isLoading}
      {...others}
      disabled={disabled || isLoading}
    >
      {isLoading && <View style={[styles.spinner, { marginLeft: outside }]}>{spinner}</View>}
      {left}
      <TypographyLegacy
        size={small ? FontSize.SM : FontSize.BASE}
        weight={FontWeight.SEMI_BOLD}
        alignment={titleAlignment}
        style={[styles.title, { color: titleColor, marginHorizontal: gap }, styleTypography]}
        {...typographyProps}
      >
        {title}
      </TypographyLegacy>
      {rightIcon && (
        <TablerIcon name={rightIcon} size={gridUnits(3)} color={iconColor} style={{ marginHorizontal: gap }} />
      )}
      {isLoading && <View style={[styles.spinner, { marginRight: outside }]} />}
    </HybridPressable>
  );
}

const paddingOf = (small = false) => gridUnits(small ? 1.5 : 3);

const geometry = (small = false, squared = false): ViewStyle => ({
  height: gridUnits(small ? 4.5 : 6),
  borderRadius: squared ? 0 : gridUnits(small ? 2.25 : 3),
  paddingHorizontal: paddingOf(small),
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
});

function Primary({ squared, colorLoading = COLORS.WHITE, style, ...others }: PrimaryProps) {
  const { Animation } = useAnimationComponent();
  const { disabled, isLoading, small, icon } = others;
  return (
    <Face
      {...others}
      icon={isLoading ? undefined : icon}
      focusColor={COLORS.PRIMARY[800]}
      titleColor={disabled ? COLORS.SURFACE[600] : COLORS.SURFACE[100]}
      iconColor={COLORS.SURFACE[100]}
      titleAlignment={FontAlignment.LEFT}
      spinner={
        <Animation
          source={whiteSpinner}
          style={styles.spinner}
          colorFilters={[{ keypath: SPINNER_LAYER, color: colorLoading }]}
        />
      }
      style={[
        style,
        geometry(small, squared),
        { backgroundColor: disabled || isLoading ? COLORS.SURFACE[400] : COLORS.PRIMARY[500] },
      ]}
    />
  );
}

function Secondary({ style, ...others }: SecondaryProps) {
  const { Animation } = useAnimationComponent();
  const { isPressed, handlers } = usePressed(others);
  const { disabled, isLoading, small } = others;
  const color = COLORS.PRIMARY[disabled || isLoading ? 300 : isPressed ? 600 : 500];
  return (
    <Face
      {...others}
      {...handlers}
      focusColor={COLORS.PRIMARY[300]}
      titleColor={color}
      iconColor={color}
      spinner={<Animation source={brandSpinner} style={styles.spinner} />}
      style={[style, geometry(small), { backgroundColor: COLORS.PRIMARY[100] }]}
    />
  );
}

function Tertiary({ squared, transparent, danger, color, imageComponent, style, ...others }: TertiaryProps) {
  const { Animation } = useAnimationComponent();
  const { isPressed, handlers } = usePressed(others);
  const { disabled, isLoading, small } = others;
  const palette = danger ? COLORS.DANGER : COLORS.PRIMARY;
  const isDimmed = disabled || (isLoading && !danger);
  const shown = color ?? palette[isDimmed ? 300 : isPressed ? 600 : 500];
  return (
    <Face
      {...others}
      {...handlers}
      left={imageComponent}
      gap={danger ? 0 : undefined}
      focusColor={COLORS.SURFACE[100]}
      titleColor={shown}
      iconColor={shown}
      spinner={<Animation source={brandSpinner} style={styles.spinner} />}
      style={[
        geometry(small, squared),
        { backgroundColor: transparent ? COLORS.TRANSPARENT : COLORS.SURFACE[100] },
        style,
      ]}
    />
  );
}

function Bare() {
  console.warn('You must use The button specification');
  return <View />;
}

export const Button = Object.assign(Bare, { Primary, Secondary, Tertiary });

const styles = StyleSheet.create({
  spinner: { width: gridUnits(3), height: gridUnits(3) },
  title: { flexShrink: 1 },
});
