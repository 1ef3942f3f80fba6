import 'react-native-gesture-handler/jestSetup';
import { createNavigationContainerRef, NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { within } from '@/testing/within';
import { HybridPressable } from '../buttons/HybridPressable';
import { Touchable } from '../buttons/Touchable';
import { useHoldOnBack } from './useHoldOnBack';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const pay = jest.fn();

function Paying() {
  const isPaying = useRef(false);
  useHoldOnBack(() => isPaying.current);
  const press = () => {
    isPaying.current = true;
    pay();
  };
  return (
    <>
      <HybridPressable aria-label="Pagar" onPress={press} />
      <Touchable aria-label="Reintentar" onPress={press} />
    </>
  );
}

const Stack = createStackNavigator();

it.each(['Pagar', 'Reintentar'])('obeys the first of "%s" and the way back, though both come at once', async (name) => {
  pay.mockClear();
  const navigation = createNavigationContainerRef<{ Home: undefined; Paying: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="Paying" component={Paying} />
      </Stack.Navigator>
    </NavigationContainer>,
    within({ useIsFocused }),
  );
  const atOnce = async (begin: (press: () => void) => void) => {
    await act(async () => navigation.navigate('Paying'));
    const button = screen.getByRole('button', { name });
    await act(async () => begin(() => fireEvent.press(button)));
    return [navigation.getCurrentRoute()?.name, pay.mock.calls.length];
  };
  const backFirst = await atOnce((press) => {
    navigation.goBack();
    press();
  });
  expect(backFirst).toEqual(['Home', 0]);
  const pressFirst = await atOnce((press) => {
    press();
    navigation.goBack();
  });
  expect(pressFirst).toEqual(['Paying', 1]);
});
