/*
 * Draws a header row with a chevron and, while expanded, a panel below it. It holds no state: a
 * press only calls the owner, and the row changes when the owner passes a new isExpanded.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { chevronDownPrimaryPNG, chevronUpPrimaryPNG } from '@/assets/illustrations/illustrations';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';

/**
 * Other view properties, such as style or testID, go to the outermost view, which encloses header
 * and panel.
 */
interface AccordionProps extends ViewProps {
  /** What a screen reader calls the chevron. */
  label: string;
  isExpanded: boolean;
  /**
   * Called for both opening and closing, so the owner must flip its own value.
   */
  onToggleExpanded: () => void;
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * Lies outside the touchable, so a press on it does not toggle the panel.
   */
  headerContent?: ReactNode;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Mounted only while expanded, so state held inside the panel is lost when it closes.
   */
  panelContent?: ReactNode;
  panelContainerStyle?: StyleProp<ViewStyle>;
}

/** A row whose chevron opens and closes a panel below it. Its owner holds which. */
export const Accordion = ({
  label,
  isExpanded,
  onToggleExpanded,
  iconStyle,
  headerContent,
  headerContainerStyle,
  panelContent,
  panelContainerStyle,
  ...others
}: AccordionProps) => (
  <View {...others}>
    <View style={[styles.header, headerContainerStyle]}>
      {headerContent}
      <Touchable aria-label={label} aria-expanded={isExpanded} onPress={onToggleExpanded} style={styles.chevron}>
        <Picture
          testID="icon"
          source={isExpanded ? chevronUpPrimaryPNG : chevronDownPrimaryPNG}
          contentFit="contain"
          style={[styles.icon, iconStyle]}
        />
      </Touchable>
    </View>
    {isExpanded && <View style={panelContainerStyle}>{panelContent}</View>}
  </View>
);

/**
 * The automatic left margin pushes the chevron to the far end of the row, even without header
 * content. Its touchable area is larger than the icon, which makes it easier to hit.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[400] },
  chevron: {
    marginLeft: 'auto',
    width: gridUnits(6),
    height: gridUnits(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: gridUnits(3), height: gridUnits(3) },
});
