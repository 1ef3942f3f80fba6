/*
 * Lets the customer draw a sign with a finger and hands it on as JSON text. Each touch event adds
 * one line to the state, each line is drawn as a thin rotated view, and the button passes on the
 * same list of point pairs.
 */
import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useTranslation } from '@/texts/TranslationProvider';

type Point = [x: number, y: number];

/**
 * Thickness of a stroke, shared by the geometry and the style so that both agree.
 */
const INK = 3;

/**
 * Views rotate about their centre, so the bar is centred on the middle of the two points. From 0,0
 * to 30,40 the distance is 50: width 53, left -11.5, top 18.5, turned by about 0.93 rad. Equal
 * points give a dot of 3 by 3.
 */
function segment([fromX, fromY]: Point, [x, y]: Point) {
  const width = Math.hypot(x - fromX, y - fromY) + INK;
  return {
    width,
    left: (fromX + x - width) / 2,
    top: (fromY + y - INK) / 2,
    transform: [{ rotate: `${Math.atan2(y - fromY, x - fromX)}rad` }],
  };
}

/** Takes the place of the kit's sign area while the local back end plays the reader. */
export function StandInSignArea({ onSigned }: { onSigned: (sign: string) => void }) {
  const { t } = useTranslation();
  const [lines, setLines] = useState<[from: Point, to: Point][]>([]);

  // A new stroke starts with a dot, and a move goes on from the end of the last line. The updater
  // form keeps each line when several moves come before a render.
  function draw({ nativeEvent }: GestureResponderEvent, isNewStroke: boolean) {
    const to: Point = [nativeEvent.locationX, nativeEvent.locationY];
    setLines((drawn) => [...drawn, [(!isNewStroke && drawn.at(-1)?.[1]) || to, to]]);
  }

  return (
    <View style={styles.area}>
      <View
        accessible
        role="img"
        aria-label={t.chargeScreen.signArea}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => draw(event, true)}
        onResponderMove={(event) => draw(event, false)}
        style={styles.paper}
      >
        {lines.map(([from, to], index) => (
          <View key={index} style={[styles.ink, segment(from, to)]} />
        ))}
      </View>
      <Button.Primary
        title={t.common.continue}
        disabled={lines.length === 0}
        onPress={() => onSigned(JSON.stringify(lines))}
      />
    </View>
  );
}

/**
 * Ink takes no touches, so positions are measured from the paper and not from a line under the
 * finger.
 */
const styles = StyleSheet.create({
  area: { flex: 1, gap: gridUnits(2), padding: gridUnits(2), paddingTop: 0 },
  paper: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: gridUnits(1),
    borderColor: COLORS.SURFACE[500],
    backgroundColor: COLORS.SURFACE[200],
  },
  ink: {
    position: 'absolute',
    height: INK,
    borderRadius: INK,
    backgroundColor: COLORS.PRIMARY[800],
    pointerEvents: 'none',
  },
});
