import { render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { Stack } from './Stack';

const child = (key: string) => <View key={key} testID="child" style={{ marginBottom: 3 }} />;

it.each([
  { name: 'all but the last child', children: [child('a'), child('b'), child('c')], gaps: [10, 10, 3] },
  { name: 'the child before an absent one', children: [child('a'), false], gaps: [10] },
])('puts its gap in place of the margin of $name', ({ children, gaps }) => {
  render(<Stack space={10}>{children}</Stack>);
  expect(screen.getAllByTestId('child').map(({ props }) => StyleSheet.flatten(props.style).marginBottom)).toEqual(gaps);
});
