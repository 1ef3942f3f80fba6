import { Children, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getPixelsHeight, getPixelsWidth } from '@/components/tokens/pixels';

interface StackV2Props extends ViewProps {
  horizontal?: boolean;
  /** Design units between the cells. */
  gap?: number;
}

/** Each child in a cell of its own. In a row the cells share the width. */
export function StackV2({ children, horizontal = false, gap = 4, style, ...rest }: StackV2Props) {
  const layout = horizontal
    ? ({ flexDirection: 'row', gap: getPixelsWidth(gap) } as const)
    : ({ flexDirection: 'column', gap: getPixelsHeight(gap) } as const);
  return (
    <View {...rest} style={[style, layout]}>
      {Children.toArray(children).map((child, index) => (
        <View key={isValidElement(child) ? child.key : index} style={horizontal ? styles.shared : styles.shrinking}>
          {child}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ shared: { flex: 1 }, shrinking: { flexShrink: 1 } });
