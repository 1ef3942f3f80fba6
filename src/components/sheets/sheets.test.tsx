import 'react-native-gesture-handler/jestSetup';
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useEffect, useState, type ReactNode } from 'react';
import { Text } from 'react-native';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { DependencyContainerContext } from '@/ports/container';
import type { DependencyContainer } from '@/ports/DependencyContainer';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { BottomSheetGesture } from './BottomSheetGesture';
import { ExternalBottomSheetModal } from './ExternalBottomSheetModal';

let isFocused = true;
const phone = {
  useIsFocused: () => isFocused,
  clock: { sleep: (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time)) },
  useSafeArea: () => ({ top: 24, bottom: 48, left: 0, right: 0 }),
} as DependencyContainer;

const wrapper = ({ children }: { children: ReactNode }) => (
  <DependencyContainerContext value={phone}>
    <TranslationProvider locales={locales}>
      <PortalProvider>{children}</PortalProvider>
    </TranslationProvider>
  </DependencyContainerContext>
);

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
beforeEach(() => void jest.useFakeTimers());

const sheet = (name: string, isVisible: boolean, onClose?: () => void) => (
  <BottomSheetGesture key={name} {...{ isVisible, onClose }} showLabel label="Montos" content={<Text>{name}</Text>} />
);

it('only tells that it is to be closed, and stays when it is opened again in time', async () => {
  const onClose = jest.fn();
  render(sheet('Saldo', true, onClose), { wrapper });
  fireEvent.press(screen.getByLabelText('Cerrar'));
  fireEvent.press(screen.getByLabelText('Salir'));
  expect(onClose).toHaveBeenCalledTimes(2);

  screen.rerender(sheet('Saldo', false));
  await wait(249);
  screen.rerender(sheet('Saldo', true));
  await wait(1000);
  expect(screen.getByText('Saldo')).toBeOnTheScreen();

  screen.rerender(sheet('Saldo', false));
  await wait(250);
  expect(screen.queryByText('Saldo')).toBeNull();
});

it('leaves the shared place to the sheet that opens while it closes', async () => {
  render(<>{[sheet('Saldo', true), sheet('Paquete', false)]}</>, { wrapper });
  screen.rerender(<>{[sheet('Saldo', false), sheet('Paquete', true)]}</>);
  await wait(1000);
  expect(screen.queryByText('Saldo')).toBeNull();
  expect(screen.getByText('Paquete')).toBeOnTheScreen();
});

it('shows what its owner changes at the very opening', async () => {
  function Owner({ amount }: { amount: string }) {
    const [shown, setShown] = useState('');
    useEffect(() => setShown(amount), [amount]);
    return <BottomSheetGesture isVisible={amount !== ''} content={<Text>{shown}</Text>} />;
  }
  render(<Owner amount="$ 20.00" />, { wrapper });
  screen.rerender(<Owner amount="" />);
  await wait(1000);
  screen.rerender(<Owner amount="$ 50.00" />);
  expect(screen.getByText('$ 50.00')).toBeOnTheScreen();
});

it('can be presented as soon as it is ready, whatever the caller then returns', () => {
  const handle = createRef<ExternalBottomSheetHandle>();
  const onReady = jest.fn(async () => handle.current!.present());
  render(
    <ExternalBottomSheetModal refBottomSheet={handle} onReady={() => void onReady()} content={<Text>Califica</Text>} />,
    {
      wrapper,
    },
  );
  expect(screen.getByText('Califica')).toBeOnTheScreen();
  screen.unmount();
  expect(onReady).toHaveBeenCalledTimes(1);
});

it('leaves the screen with its own, and comes back with it', () => {
  render(sheet('Ordenar', true), { wrapper });
  for (const isInFront of [false, true]) {
    isFocused = isInFront;
    screen.rerender(sheet('Ordenar', true));
    expect(screen.queryAllByText('Ordenar')).toHaveLength(Number(isInFront));
  }
});
