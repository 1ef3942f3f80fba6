import { StyleSheet, View, type TextInputProps } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { COLORS } from '../tokens/colors';
import { getPlatform } from '@/platform/getPlatform';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FieldInput, type FieldInputProps } from '../textFields/FieldInput';
import { Touchable } from '../buttons/Touchable';

export const SearchInput = ({ style, ...others }: FieldInputProps) => (
  <FieldInput
    label={others.placeholder}
    placeholderTextColor={COLORS.SURFACE[600]}
    returnKeyType="search"
    {...others}
    style={[styles.input, getPlatform().isAndroid && styles.androidInput, style]}
  />
);

export function ClearControl({
  value,
  onChangeText,
  color,
}: Pick<TextInputProps, 'value' | 'onChangeText'> & { color: string }) {
  const { t } = useTranslation();
  return value ? (
    <Touchable aria-label={t.common.clear} onPress={() => onChangeText?.('')} style={searchStyles.square}>
      <TablerIcon name="x" size={gridUnits(3)} color={color} />
    </Touchable>
  ) : (
    <View style={searchStyles.square} />
  );
}

export const searchStyles = StyleSheet.create({
  square: { width: gridUnits(6), height: gridUnits(6), alignItems: 'center', justifyContent: 'center' },
});

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: '100%' },
  androidInput: { paddingTop: 6 },
});
