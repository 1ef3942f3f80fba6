import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '../tokens/TablerIcon';
import { TypographyLegacy } from '../typography/TypographyLegacy';

interface BannerProps {
  title: string;
  description: string;
  iconName: TablerIconName;
  /** Of the icon and both texts. */
  color: string;
  style?: StyleProp<ViewStyle>;
  rounded?: boolean;
  /** Under the icon and the texts. */
  children?: ReactNode;
}

/** A coloured strip of information that a screen places among its content. */
function Base({ title, description, iconName, color, style, rounded, children }: BannerProps) {
  return (
    <View style={[styles.strip, rounded && styles.rounded, style]}>
      <View style={styles.row}>
        <TablerIcon name={iconName} size={gridUnits(4)} color={color} />
        <View style={styles.texts}>
          <TypographyLegacy.CaptionSemiBold style={[styles.title, { color }]}>{title}</TypographyLegacy.CaptionSemiBold>
          <TypographyLegacy.CaptionSmall style={{ color }}>{description}</TypographyLegacy.CaptionSmall>
        </View>
      </View>
      {children}
    </View>
  );
}

type TonedBannerProps = Omit<BannerProps, 'iconName' | 'color'> & Partial<Pick<BannerProps, 'iconName' | 'color'>>;

const toned = (palette: { 100: string; 500: string }, icon: TablerIconName) =>
  function TonedBanner({ iconName = icon, style, ...others }: TonedBannerProps) {
    return (
      <Base color={palette[500]} iconName={iconName} {...others} style={[{ backgroundColor: palette[100] }, style]} />
    );
  };

export const Banner = Object.assign(Base, {
  Notification: toned(COLORS.PRIMARY, 'info-circle'),
  Warning: toned(COLORS.WARNING, 'clock'),
  Danger: toned(COLORS.DANGER, 'ban'),
  Success: toned(COLORS.SUCCESS, 'circle-check'),
});

const styles = StyleSheet.create({
  strip: { paddingHorizontal: gridUnits(1), paddingVertical: gridUnits(1.5), backgroundColor: COLORS.PRIMARY[100] },
  rounded: { borderRadius: gridUnits(1.5) },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, marginHorizontal: gridUnits(2) },
  title: { marginBottom: gridUnits(0.5) },
});
