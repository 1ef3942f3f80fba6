import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { gridUnits } from '../tokens/gridUnits';

interface StackProps extends ViewProps {
  children?: ReactNode;
  /** Points after each child but the last; a negative gap pulls the next child over the one before. */
  space?: number;
  horizontal?: boolean;
  /** Across the stack. */
  centered?: boolean;
  fullHeight?: boolean;
}

type Styled = ReactElement<{ style?: StyleProp<ViewStyle> }>;

/** Lays out its children with a gap between them. An absent child counts as one. */
export function Stack({
  children,
  space = gridUnits(3),
  horizontal = false,
  centered = false,
  fullHeight = false,
  style,
  ...others
}: StackProps) {
  const gap = horizontal ? { marginRight: space } : { marginBottom: space };
  const last = Children.count(children) - 1;
  const spaced = Children.map(children, (child, index) =>
    isValidElement(child) && index < last
      ? cloneElement(child as Styled, { style: [(child as Styled).props.style, gap] })
      : child,
  );
  return (
    <View
      {...others}
      style={[centered && styles.centered, fullHeight && styles.fullHeight, style, horizontal && styles.horizontal]}
    >
      {spaced}
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  fullHeight: { flex: 1 },
  horizontal: { flexDirection: 'row' },
});
