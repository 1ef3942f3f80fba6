import { Text, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { gridUnits } from '@/components/tokens/gridUnits';
import { takeComplaints } from './harness/complaints';
import { draw, look } from './walk';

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

test('a text outside <Text> ends a walk', () => {
  expect(() => draw(<View>{0}</View>)).toThrow('within a <Text>');
  takeComplaints();
});
