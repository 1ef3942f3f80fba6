import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { TypographyLegacy } from '../typography/TypographyLegacy';

/** The lower edge of a field tells how it stands. */
export const edgeColor = (isFilled: boolean, hasError: boolean) =>
  hasError ? COLORS.DANGER[400] : isFilled ? COLORS.SECONDARY_GREEN[400] : COLORS.SURFACE[400];

interface FormBoxProps {
  label?: string;
  /** What the box holds does not carry the label itself, for a screen reader. */
  isLabelRead?: boolean;
  /** Of the lower edge; without it there is none. */
  edge?: string;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Below the box. */
  message?: ReactNode;
}

/** The look that all inputs of a form share. */
export const FormBox = ({ label, isLabelRead = false, edge, style, boxStyle, children, message }: FormBoxProps) => (
  <View style={style}>
    {label ? (
      <TypographyLegacy.Caption aria-hidden={!isLabelRead} style={styles.label}>
        {label}
      </TypographyLegacy.Caption>
    ) : null}
    <View style={[styles.box, Boolean(edge) && { borderBottomWidth: 2, borderBottomColor: edge }, boxStyle]}>
      {children}
    </View>
    {message}
  </View>
);

const styles = StyleSheet.create({
  label: { marginBottom: gridUnits(0.5) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: COLORS.SURFACE[200],
    borderTopLeftRadius: gridUnits(1),
    borderTopRightRadius: gridUnits(1),
  },
});
