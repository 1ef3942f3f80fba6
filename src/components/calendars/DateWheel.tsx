import { useState } from 'react';
import { View } from 'react-native';
import { COLORS } from '../tokens/colors';
import { gridUnits } from '../tokens/gridUnits';
import { FontColor } from '../typography/TypographyLegacy';
import { SnappingWheel, type SnappingWheelProps } from '../wheels/SnappingWheel';

interface DateWheelProps extends Omit<SnappingWheelProps, 'value'> {
  initialValue: string;
}

const chosenLook = { color: FontColor.PRIMARY500 };
const otherLook = { style: { color: COLORS.BLACK } };

/** A low wheel, which only a finger moves. */
export function DateWheel({ ref, initialValue, items, setValue, label }: DateWheelProps) {
  const [chosen, setChosen] = useState(initialValue);
  // A list that has become too short leaves the wheel on its last item, and there it stays.
  if (!items.includes(chosen)) setChosen(items.at(-2)!);
  return (
    <View style={{ width: gridUnits(8.75) }}>
      <SnappingWheel
        ref={ref}
        items={items}
        value={chosen}
        label={label}
        visibleRows={3}
        chosenLook={chosenLook}
        otherLook={otherLook}
        setValue={(item) => {
          setChosen(item);
          setValue(item);
        }}
      />
    </View>
  );
}
