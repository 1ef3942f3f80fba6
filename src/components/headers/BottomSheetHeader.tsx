import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon, type TablerIconProps } from '../tokens/TablerIcon';

export const DIVIDER_TEST_ID = 'bottom-sheet-divider';

interface BottomSheetHeaderProps {
  children?: ReactNode;
  showCloseButton?: boolean;
  /** Of the closing "x". */
  onPress?: () => void;
  /** Laid over the icon's own. */
  tablerIconProps?: Partial<TablerIconProps>;
  /** Default: true. */
  isDivider?: boolean;
  styleMainContainer?: StyleProp<ViewStyle>;
}

/** The title row of a bottom sheet. */
export function BottomSheetHeader({
  children,
  showCloseButton = false,
  onPress,
  tablerIconProps,
  isDivider = true,
  styleMainContainer,
}: BottomSheetHeaderProps) {
  const { t } = useTranslation();
  return (
    <>
      <View style={[styles.row, styleMainContainer]}>
        <View style={styles.title}>{children}</View>
        {showCloseButton && <TablerIcon name="x" aria-label={t.common.close} onPress={onPress} {...tablerIconProps} />}
      </View>
      {isDivider && <View testID={DIVIDER_TEST_ID} style={styles.divider} />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: gridUnits(2), marginBottom: gridUnits(1.5) },
  title: { flex: 1, justifyContent: 'center' },
  divider: { width: '100%', height: gridUnits(0.25), backgroundColor: COLORS.SURFACE[300] },
});
