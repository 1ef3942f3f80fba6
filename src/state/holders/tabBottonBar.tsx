import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';
import { ServiceAndChargesFlowScreen } from '@/navigation/routes';
import { provided } from './provided';

interface TabBottonBar {
  isTabBarEnabled: boolean;
  /** Whether the screen of the services tab that is shown keeps the tab bar. */
  isScreenWithTabBottonBar: boolean;
  /** Nothing until a first screen is known. */
  setCurrentScreen(route?: string): void;
  enableTabBar(): void;
  disableTabBar(): void;
}

const TabBottonBarContext = createContext<TabBottonBar | undefined>(undefined);

const screensWithTabBar = [undefined, ServiceAndChargesFlowScreen.SERVICE_AND_CHARGES_MAIN_HOME] as (
  string | undefined
)[];

export function TabBottonBarProvider({ children }: { children: ReactNode }) {
  const [isTabBarEnabled, setEnabled] = useState(true);
  const [currentScreen, setCurrentScreen] = useState<string>();
  const value = useMemo(
    () => ({
      isTabBarEnabled,
      isScreenWithTabBottonBar: screensWithTabBar.includes(currentScreen),
      setCurrentScreen,
      enableTabBar: () => setEnabled(true),
      disableTabBar: () => setEnabled(false),
    }),
    [isTabBarEnabled, currentScreen],
  );
  return <TabBottonBarContext value={value}>{children}</TabBottonBarContext>;
}

export const useTapBottonBar = () =>
  provided(useContext(TabBottonBarContext), 'useTapBottonBar must be used within an TabBottonBarContext');
