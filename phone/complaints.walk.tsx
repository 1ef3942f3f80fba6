import { useEffect, useState } from 'react';
import { Text, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { gridUnits } from '@/components/tokens/gridUnits';
import { takeComplaints } from './harness/complaints';
import { draw, look, reads } from './walk';

// The checks lean on the insides of libraries: an update must not silence them.

function Skeleton() {
  const style = useAnimatedStyle(() => ({ borderRadius: gridUnits(1) }));
  return <Animated.View style={style} />;
}
const Twins = () => ['a', 'a'].map((name) => <Text key={name} />);

test.each([
  ['calls gridUnits, which is no worklet', <Skeleton key="" />],
  ['No phone knows the style "whiteSpace"', <View key="" style={{ whiteSpace: 'nowrap' } as ViewStyle} />],
  ['two children with the same key', <Twins key="" />],
])('a walk hears: %s', (complaint, element) => {
  draw(element);
  look();
  expect(takeComplaints()).toEqual([expect.stringContaining(complaint)]);
});

function LateCount() {
  const [count, setCount] = useState<number>();
  useEffect(() => void setTimeout(setCount, 0, 0), []);
  return <View>{count && <Text>{count}</Text>}</View>;
}

test('a text outside <Text> ends a walk, also when a late answer brings it', async () => {
  draw(<LateCount />);
  await expect(reads('never')).rejects.toThrow('within a <Text>');
  takeComplaints();
});
