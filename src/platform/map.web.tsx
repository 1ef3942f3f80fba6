import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Location } from '@/domain/location';
import { toLocation, toPoints } from './mapPlan';
import { MOVING, type MapPin, type MapProps } from './mapProps';

/** Points after which the streets repeat. */
const BLOCKS = 240;

const streets = `<svg xmlns="http://www.w3.org/2000/svg" width="${BLOCKS}" height="${BLOCKS}">
  <path fill="#fff" d="M0 0h240v240H0z"/>
  <path fill="#e8ebee" d="M8 8h94v74H8zM118 8h114v54H118zM8 98h94v64H8zM8 178h94v54H8zM118 158h114v74H118z"/>
  <path fill="#cfe8d2" d="M118 78h114v64H118z"/>
</svg>`;

function useOwnPosition(isWanted?: boolean): MapPin[] {
  const [location, setLocation] = useState<Location>();
  useEffect(() => {
    if (isWanted) navigator.geolocation?.getCurrentPosition(({ coords }) => setLocation(coords));
  }, [isWanted]);
  return location ? [{ key: 'own position', location, view: <View style={styles.ownPosition} /> }] : [];
}

/** Browsers get a plan of invented streets. It moves like a map, and its places lie where they are. */
export function StreetMap({ ref, start, span, pins, onDrag, onTap, showsOwnPosition, style }: MapProps) {
  const [origin] = useState({ ...start, span });
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const ownPosition = useOwnPosition(showsOwnPosition);
  /** Points from the origin to the middle. */
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  useImperativeHandle(
    ref,
    () => ({
      moveTo(location) {
        const to = toPoints(location, origin);
        x.set(withTiming(to.x, { duration: MOVING }));
        y.set(withTiming(to.y, { duration: MOVING }));
      },
    }),
    [origin, x, y],
  );

  const report = () => onDrag?.(toLocation({ x: x.get(), y: y.get() }, origin));
  const pan = Gesture.Pan()
    .onChange(({ changeX, changeY }) => {
      x.set(x.get() - changeX);
      y.set(y.get() - changeY);
    })
    .onEnd(() => scheduleOnRN(report));
  const reportTap = (left: number, top: number) => {
    onTap?.(toLocation({ x: x.get() + left - width / 2, y: y.get() + top - height / 2 }, origin));
  };
  const tap = Gesture.Tap().onEnd((touch) => scheduleOnRN(reportTap, touch.x, touch.y));

  const plan = useAnimatedStyle(() => ({
    transform: [{ translateX: -x.get() % BLOCKS }, { translateY: -y.get() % BLOCKS }],
  }));
  const places = useAnimatedStyle(() => ({ transform: [{ translateX: -x.get() }, { translateY: -y.get() }] }));

  return (
    <GestureDetector gesture={Gesture.Race(pan, tap)}>
      <View testID="map" onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={[styles.map, style]}>
        <Animated.View style={[styles.plan, plan]} />
        <Animated.View style={[styles.middle, places]}>
          {[...ownPosition, ...pins].map(({ key, location, view }) => {
            const { x: left, y: top } = toPoints(location, origin);
            return (
              <View key={key} style={[styles.middle, { marginLeft: left, marginTop: top }]}>
                {view ?? <View testID="pin" style={styles.pin} />}
              </View>
            );
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  plan: {
    position: 'absolute',
    inset: -BLOCKS,
    backgroundImage: `url("data:image/svg+xml,${encodeURIComponent(streets)}")`,
  } as ViewStyle,
  /** A drop whose tip stands on the place. */
  pin: {
    width: 26,
    height: 26,
    borderRadius: 13,
    borderBottomRightRadius: 0,
    borderWidth: 8,
    borderColor: '#d61b1a',
    backgroundColor: '#fff',
    transform: [{ translateY: -18 }, { rotate: '45deg' }],
  },
  ownPosition: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#fff',
    backgroundColor: '#1494ff',
  },
  /** Without a size of its own, so that what it holds is centred on it. */
  middle: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 0,
    height: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
