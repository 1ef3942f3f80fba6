import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/texts/TranslationProvider';
import { SearchInput } from '../search/SearchInput';
import type { FieldInputProps } from '../textFields/FieldInput';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { FontSize, TypographyLegacy } from '../typography/TypographyLegacy';
import { Touchable } from '../buttons/Touchable';

interface SearchInputButtonProps extends Omit<FieldInputProps, 'style' | 'onPress'> {
  /** Makes the pill a button that opens a search elsewhere. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Under the pill. */
  children?: ReactNode;
}

export function SearchInputButton({ onPress, disabled = false, style, children, ...input }: SearchInputButtonProps) {
  const { t } = useTranslation();
  const { placeholder, value, onChangeText } = input;
  const end = value ? (
    <TablerIcon
      name="x"
      aria-label={t.common.clear}
      size={gridUnits(2)}
      color={COLORS.PRIMARY[500]}
      onPress={() => onChangeText?.('')}
    />
  ) : (
    <TablerIcon name="search" size={gridUnits(2)} color={COLORS.SURFACE[600]} />
  );
  return (
    <View style={style}>
      {onPress || disabled ? (
        <Touchable aria-label={placeholder} disabled={disabled} onPress={onPress} style={styles.pill}>
          <TypographyLegacy.Caption
            numberOfLines={1}
            style={[styles.placeholder, { color: COLORS.SURFACE[disabled ? 400 : 600] }]}
          >
            {placeholder}
          </TypographyLegacy.Caption>
          {end}
        </Touchable>
      ) : (
        <View style={styles.pill}>
          <SearchInput autoFocus autoCorrect={false} {...input} style={styles.input} />
          {end}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridUnits(1),
    paddingHorizontal: gridUnits(2),
    borderRadius: gridUnits(2),
    backgroundColor: COLORS.SURFACE[100],
  },
  placeholder: { flex: 1 },
  input: { fontSize: FontSize.SM, lineHeight: 18 },
});
