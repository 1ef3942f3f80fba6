import { StyleSheet, View } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor, FontWeight } from '../typography/TypographyLegacy';
import { SnappingWheel, type SnappingWheelProps } from './SnappingWheel';

const chosenLook = { weight: FontWeight.SEMI_BOLD, color: FontColor.DARK };
const otherLook = { weight: FontWeight.REGULAR, color: FontColor.MEDIUM };

export type CustomDateWheelProps = SnappingWheelProps;

/** A tall wheel, with the choice between two lines. */
export const CustomDateWheel = (props: CustomDateWheelProps) => (
  <View>
    <SnappingWheel {...props} visibleRows={7} chosenLook={chosenLook} otherLook={otherLook} />
    <View style={styles.band} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: gridUnits(15),
    left: 0,
    right: 0,
    height: gridUnits(5),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: COLORS.SURFACE[300],
    pointerEvents: 'none',
  },
});
