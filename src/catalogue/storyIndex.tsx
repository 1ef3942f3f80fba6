/*
 * Registers the catalogue's stories as a side effect of being imported. Two groups are written out
 * by hand; the rest come from the `stories` folder, one group for each file and one story for each
 * export.
 */
import { PortalProvider } from '@gorhom/portal';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { HeaderHome } from '@/components/headers/HeaderHome';
import { HeaderStack } from '@/components/headers/HeaderStack';
import { Stack } from '@/components/layout/Stack';
import { AlmostThere } from '@/features/registration/AlmostThere';
import { dependenciesDecorator } from './decorators';
import { doNothing } from './fakes/nothing';
import { action } from './viewer/actions';
import { storiesOf } from './viewer/registry';

storiesOf('Common|Header')
  .addDecorator(dependenciesDecorator())
  .add('Home', () => (
    <Stack>
      <HeaderHome onPressAction={action('toggleDrawer')} />
    </Stack>
  ));

storiesOf('Flow|Registration')
  .addDecorator(dependenciesDecorator())
  .add('Intro', () => (
    <View style={{ flex: 1 }}>
      <HeaderStack title="Completar registro" index={0} steps={5} onGoBack={doNothing} onResetToStart={doNothing} />
      <AlmostThere />
    </View>
  ));

/** The bundler's way to load every file of a folder. */
type Context = (
  folder: string,
  deep: boolean,
  names: RegExp,
) => { (file: string): Record<string, ComponentType>; keys(): string[] };

// Every file in `stories/` is a group, and each of its exports shows a component in its states.
const files = (require as unknown as { context: Context }).context('./stories', false, /\.tsx$/);
// Each file is loaded here, during import. Its exports must all be components, because the loop
// below turns each of them into a story.
for (const file of files.keys()) {
  // "./maps.tsx" loses its first two and last four characters and becomes "Components|maps". Later
  // decorators wrap earlier ones, so the portal provider sits inside the dependencies and portal
  // content can reach them.
  const group = storiesOf(`Components|${file.slice('./'.length, -'.tsx'.length)}`)
    .addDecorator((story) => <PortalProvider>{story()}</PortalProvider>)
    .addDecorator(dependenciesDecorator());
  // The export is drawn as an element, not called: stories use hooks, which need a component of
  // their own.
  for (const [name, Story] of Object.entries(files(file))) group.add(name, () => <Story />);
}
