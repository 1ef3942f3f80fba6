import { PortalProvider } from '@gorhom/portal';
import { useEffect, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { StatusBarProvider } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useFonts } from '@/components/typography/fonts';
import { hideSplash } from '@/platform/splash';
import { DependencyContainerContext } from '@/ports/container';
import { locales } from '@/texts/locales';
import { TranslationProvider } from '@/texts/TranslationProvider';
import { createDependenciesCatalogue } from './createDependenciesCatalogue';

type Stories = Record<string, ComponentType>;
/** The bundler's way to load every file of a folder. */
type Context = (folder: string, deep: boolean, names: RegExp) => { (file: string): Stories; keys(): string[] };

/** Every file in `stories/` exports its stories by name; a story shows one component in its states. */
const files = (require as unknown as { context: Context }).context('./stories', false, /\.tsx$/);
const stories: Stories = Object.assign({}, ...files.keys().map((file) => files(file)));

/** The root of the catalogue build: a list of components, each shown by itself. */
export function CatalogueUI() {
  const [name, setName] = useState<string>();
  const [dependencies, setDependencies] = useState(createDependenciesCatalogue);
  const Story = name && stories[name];

  const show = (next?: string) => {
    setDependencies(createDependenciesCatalogue());
    setName(next);
  };

  const areFontsReady = useFonts();
  useEffect(() => {
    if (areFontsReady) void hideSplash();
  }, [areFontsReady]);

  if (!areFontsReady) return null;
  return (
    <GestureHandlerRootView style={styles.screen}>
      <DependencyContainerContext value={dependencies}>
        <TranslationProvider locales={locales}>
          <SafeAreaProvider>
            <PortalProvider>
              {Story ? (
                <StatusBarProvider>
                  <View style={styles.screen}>
                    <Story />
                    <Button.Tertiary small title="Catalogue" onPress={() => show()} />
                  </View>
                </StatusBarProvider>
              ) : (
                <ScrollView contentContainerStyle={styles.list}>
                  {Object.keys(stories)
                    .sort()
                    .map((story) => (
                      <Button.Secondary key={story} title={story} onPress={() => show(story)} />
                    ))}
                </ScrollView>
              )}
            </PortalProvider>
          </SafeAreaProvider>
        </TranslationProvider>
      </DependencyContainerContext>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.SURFACE[100] },
  list: { padding: gridUnits(2), gap: gridUnits(1) },
});
