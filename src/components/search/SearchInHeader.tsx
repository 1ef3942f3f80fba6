import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { ClearControl, SearchInput, searchStyles } from './SearchInput';
import { Touchable } from '../buttons/Touchable';

export interface SearchInHeaderProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** The back arrow. */
  onPressLeftEndorsement?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Under the box. */
  children?: ReactNode;
}

export function SearchInHeader({ onPressLeftEndorsement, style, children, ...input }: SearchInHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={style}>
      <View style={styles.row}>
        <Touchable aria-label={t.common.return} onPress={onPressLeftEndorsement} style={searchStyles.square}>
          <TablerIcon name="arrow-narrow-left" size={gridUnits(3)} color={COLORS.SURFACE[700]} />
        </Touchable>
        <SearchInput {...input} />
        <ClearControl value={input.value} onChangeText={input.onChangeText} color={COLORS.PRIMARY[500]} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: gridUnits(6),
    backgroundColor: COLORS.SURFACE[100],
  },
});
