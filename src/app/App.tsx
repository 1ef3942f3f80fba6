import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { COLORS } from '../components/tokens/colors';
import { useFonts } from '../components/typography/fonts';
import { DependencyContainerContext } from '../ports/container';
import { createQueryClient } from '../state/queryClient';
import { locales } from '../texts/locales';
import { TranslationProvider } from '../texts/TranslationProvider';
import { createDependenciesApp } from './createDependenciesApp';
import { RootNavigator } from './navigators/RootNavigator';

const queryClient = createQueryClient();
const dependencies = createDependenciesApp(queryClient);
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: COLORS.WHITE } };

export function App() {
  if (!useFonts()) return null;
  return (
    <DependencyContainerContext value={dependencies}>
      <TranslationProvider locales={locales}>
        <QueryClientProvider client={queryClient}>
          <SafeAreaProvider>
            <NavigationContainer theme={theme} navigationInChildEnabled>
              <RootNavigator />
            </NavigationContainer>
          </SafeAreaProvider>
        </QueryClientProvider>
      </TranslationProvider>
    </DependencyContainerContext>
  );
}
