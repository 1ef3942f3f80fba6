import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { HybridPressable } from '../buttons/HybridPressable';
import { COLORS } from '../tokens/colors';
import { getPixelsHeight, getPixelsWidth } from '../tokens/pixels';
import { TablerIcon } from '../tokens/TablerIcon';
import { Touchable } from '../buttons/Touchable';

interface ListItemRadiosProps {
  textContent: ReactElement;
  selected?: boolean;
  /** With it the row can be chosen and ends with a button for more. */
  onPress?: () => void;
  onPressDots?: () => void;
}

export function ListItemRadios({ textContent, selected = false, onPress, onPressDots }: ListItemRadiosProps) {
  const { t } = useTranslation();
  const content = (
    <View style={styles.content}>
      <View style={styles.mark}>
        <TablerIcon name={selected ? 'circle-check' : 'circle'} size={getPixelsWidth(20)} color={COLORS.PRIMARY[500]} />
      </View>
      <View style={styles.text}>{textContent}</View>
    </View>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <View style={styles.row}>
      <HybridPressable role="radio" aria-checked={selected} onPress={onPress} style={styles.choice}>
        {content}
      </HybridPressable>
      <Touchable aria-label={t.common.menu} onPress={onPressDots} style={styles.dots}>
        <TablerIcon name="dots" size={getPixelsWidth(24)} color={COLORS.PRIMARY[500]} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  row: {
    flexDirection: 'row',
    borderBottomWidth: getPixelsHeight(1),
    borderBottomColor: COLORS.SURFACE[400],
  },
  choice: { flex: 1 },
  content: { flex: 1, flexDirection: 'row', paddingVertical: getPixelsHeight(20) },
  mark: {
    height: 30,
    marginBottom: 8,
    marginRight: getPixelsWidth(15),
    paddingVertical: getPixelsHeight(3),
  },
  dots: { minWidth: 48, alignItems: 'flex-end', justifyContent: 'center' },
});
