import { ScrollView } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { StatusBarProvider } from '@/components/statusBar/StatusBarProvider';
import { DependencyContainerContext } from '@/ports/container';
import { ErrorBusProviderFake } from '@/state/errorBus';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { createDependenciesCatalogue } from './createDependenciesCatalogue';
import type { Decorator } from './viewer/registry';

/** The application's providers around a new container. A story brings its own portal host or query cache. */
export const dependenciesDecorator = (): Decorator =>
  function withDependencies(story) {
    return (
      <ErrorBusProviderFake>
        <DependencyContainerContext value={createDependenciesCatalogue()}>
          <TranslationProvider locales={locales}>
            <SafeAreaProvider>
              <StatusBarProvider>{story()}</StatusBarProvider>
            </SafeAreaProvider>
          </TranslationProvider>
        </DependencyContainerContext>
      </ErrorBusProviderFake>
    );
  };

/** A story that scrolls, with room around it. */
export const wrapperDecorator = ({ margin = 32, padding = 0, backgroundColor = 'white' } = {}): Decorator =>
  function withWrapper(story) {
    return (
      <DependencyContainerContext value={createDependenciesCatalogue()}>
        <TranslationProvider locales={locales}>
          <SafeAreaView style={{ flex: 1, margin, marginTop: margin + 32, padding, backgroundColor }}>
            <ScrollView>{story()}</ScrollView>
          </SafeAreaView>
        </TranslationProvider>
      </DependencyContainerContext>
    );
  };
