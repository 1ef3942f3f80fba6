import { PortalProvider } from '@gorhom/portal';
import {
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, type ComponentType, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { letDoubleTapPass, TouchGround } from '@/components/layout/TouchGround';
import { NetWorkChecker } from '@/components/network/NetWorkChecker';
import { StatusBarProvider } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { localBackendUrl } from '@/config/localBackend';
import { LaunchScreenFlowScreen, RootFlowName } from '@/navigation/routes';
import { hideSplash } from '@/platform/splash';
import { DependencyContainerContext } from '@/ports/container';
import { DeepLinksProvider } from '@/state/deepLinks/DeepLinksProvider';
import { ErrorBusProviderApp } from '@/state/errorBus';
import { AmountsProvider } from '@/state/holders/amounts';
import { PragaStatusProvider, TPVStatusProvider } from '@/state/holders/cardTerminal';
import { CommissionNotificationProvider } from '@/state/holders/commissionNotification';
import { IntervalProvider } from '@/state/holders/interval';
import { IsBillingRequestedProvider } from '@/state/holders/isBillingRequested';
import { NetsuiteIdProvider } from '@/state/holders/netsuiteId';
import { SentDepositsProvider } from '@/state/holders/sentDeposits';
import { StatusReviewProviderApp } from '@/state/holders/statusReview';
import { TabBottonBarProvider } from '@/state/holders/tabBottonBar';
import { UnresolvedCashSalesProvider } from '@/state/holders/unresolvedCashSales';
import { NetworkProvider } from '@/state/network';
import { createQueryClient } from '@/state/queryClient';
import { SearchProvider } from '@/state/search';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { AppsFlyerProviderApp } from './AppsFlyerProviderApp';
import { createDependenciesApp } from './createDependenciesApp';
import { ErrorHandler } from './ErrorHandler';
import { keepLogsOfOneShop } from './logsOfOneShop';
import { RootNavigator } from './navigators/RootNavigator';
import { offerTrying } from './trying';

const SPLASH_TIME = 500;

const queryClient = createQueryClient();
const dependencies = createDependenciesApp(queryClient);
const navigation = createNavigationContainerRef<ParamListBase>();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.WHITE } };

const resetToOnBoarding = () => {
  if (navigation.isReady()) navigation.reset({ index: 0, routes: [{ name: RootFlowName.ONBOARDING }] });
};

let screenInFront: string | undefined;
function onStateChange() {
  const { key } = navigation.getCurrentRoute() ?? {};
  if (key !== screenInFront) letDoubleTapPass();
  screenInFront = key;
}

/** Of a start. The launch stays beneath the maintenance page, and nothing leads on from the update. */
const LAUNCH: string[] = [
  LaunchScreenFlowScreen.LAUNCH_SCREEN,
  RootFlowName.MAINTENANCE,
  RootFlowName.UPDATE_AVAILABLE,
];

const isLaunching = () => LAUNCH.includes(navigation.getCurrentRoute()?.name ?? '');

function useSetUp() {
  useEffect(() => {
    keepLogsOfOneShop(dependencies);
    const page = localBackendUrl();
    if (page) offerTrying(navigation, page);
    setTimeout(() => {
      hideSplash().catch((error: unknown) =>
        dependencies.crashlytics.recordError({ error, screen: RootFlowName.LAUNCH_SCREEN }),
      );
    }, SPLASH_TIME);
  }, []);
}

/** Each wraps those after it. */
const holders: ComponentType<{ children: ReactNode }>[] = [
  IntervalProvider,
  NetsuiteIdProvider,
  IsBillingRequestedProvider,
  CommissionNotificationProvider,
  UnresolvedCashSalesProvider,
  SentDepositsProvider,
  StatusReviewProviderApp,
  AmountsProvider,
];

const Holders = ({ children }: { children: ReactNode }) =>
  holders.reduceRight<ReactNode>((inside, Holder) => <Holder>{inside}</Holder>, children);

export function App() {
  useSetUp();
  return (
    <TouchGround>
      <ErrorBusProviderApp crashlytics={dependencies.crashlytics}>
        <DependencyContainerContext value={dependencies}>
          <TranslationProvider locales={locales}>
            <QueryClientProvider client={queryClient}>
              <Holders>
                <SafeAreaProvider>
                  <NavigationContainer
                    ref={navigation}
                    theme={theme}
                    onStateChange={onStateChange}
                    navigationInChildEnabled
                  >
                    <DeepLinksProvider>
                      <AppsFlyerProviderApp>
                        <PragaStatusProvider>
                          <TPVStatusProvider>
                            <NetworkProvider client={queryClient}>
                              <ErrorHandler isLaunching={isLaunching} resetToOnBoarding={resetToOnBoarding} />
                              <StatusBarProvider>
                                <NetWorkChecker>
                                  <PortalProvider>
                                    <TabBottonBarProvider>
                                      <SearchProvider>
                                        <RootNavigator />
                                      </SearchProvider>
                                    </TabBottonBarProvider>
                                  </PortalProvider>
                                </NetWorkChecker>
                              </StatusBarProvider>
                            </NetworkProvider>
                          </TPVStatusProvider>
                        </PragaStatusProvider>
                      </AppsFlyerProviderApp>
                    </DeepLinksProvider>
                  </NavigationContainer>
                </SafeAreaProvider>
              </Holders>
            </QueryClientProvider>
          </TranslationProvider>
        </DependencyContainerContext>
      </ErrorBusProviderApp>
    </TouchGround>
  );
}
