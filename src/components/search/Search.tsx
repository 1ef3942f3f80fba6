import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { names } from '@/domain/names';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TablerIcon } from '../tokens/TablerIcon';
import { TypographyLegacy } from '../typography/TypographyLegacy';
import { ClearControl, SearchInput, searchStyles } from './SearchInput';
import { Touchable } from '../buttons/Touchable';

export const SearchType = names('DEFAULT', 'SECONDARY');
export type SearchType = keyof typeof SearchType;

interface SearchProps extends Omit<TextInputProps, 'style' | 'onPress'> {
  ref?: Ref<TextInput>;
  /** Makes the box a button that opens a search elsewhere. */
  onPress?: () => void;
  disabled?: boolean;
  type?: SearchType;
  style?: StyleProp<ViewStyle>;
  /** Under the box. */
  children?: ReactNode;
}

export function Search({ onPress, disabled = false, type = 'DEFAULT', style, children, ...input }: SearchProps) {
  const { placeholder, value, onChangeText } = input;
  const isButton = Boolean(onPress) || disabled;
  const look = [styles.box, boxes[type]];
  const content = (
    <>
      <View style={searchStyles.square}>
        <TablerIcon name="search" size={gridUnits(3)} color={COLORS.SURFACE[400]} />
      </View>
      {isButton ? (
        <TypographyLegacy.Paragraph
          numberOfLines={1}
          style={[styles.placeholder, { color: COLORS.SURFACE[disabled ? 400 : 600] }]}
        >
          {placeholder}
        </TypographyLegacy.Paragraph>
      ) : (
        <SearchInput {...input} style={{ color: COLORS.SURFACE[type === 'SECONDARY' ? 600 : 900] }} />
      )}
      <ClearControl value={value} onChangeText={onChangeText} color={COLORS.SURFACE[400]} />
    </>
  );
  return (
    <View style={style}>
      {isButton ? (
        <Touchable disabled={disabled} onPress={onPress} style={look}>
          {content}
        </Touchable>
      ) : (
        <View style={look}>{content}</View>
      )}
      {children}
    </View>
  );
}

const boxes = StyleSheet.create({
  DEFAULT: { backgroundColor: COLORS.SURFACE[100], borderColor: COLORS.SURFACE[300] },
  SECONDARY: { backgroundColor: COLORS.SURFACE[200], borderColor: COLORS.SURFACE[200] },
});

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: gridUnits(6),
    borderWidth: 1,
    borderRadius: gridUnits(5),
  },
  placeholder: { flex: 1 },
});
