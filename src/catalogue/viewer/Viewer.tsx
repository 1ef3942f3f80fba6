/*
 * Draws the catalogue: either a list of the registered stories or one chosen story with a bar of
 * panel buttons beneath. Choosing a name builds the story's element once, `Viewer` keeps it, and
 * `Stage` shows it until the "Catalogue" button clears it. Groups and panels are read from plain
 * arrays that announce no changes, so registration has to be finished before the first drawing.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { TouchGround } from '@/components/layout/TouchGround';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useFonts } from '@/components/typography/fonts';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { draw, groups, panels, type Panel } from './registry';

/** The viewer's root. It keeps nothing from one start to the next, so there is no storage to give. */
export const createViewer = (_options: { storage: null }) => Viewer;

/**
 * The element is held inside an object so that a story which draws null still counts as shown.
 */
function Viewer() {
  // Held, not made at each drawing of the viewer: opening a panel must not start the story again.
  const [shown, setShown] = useState<{ element: ReactNode }>();
  // Nothing is drawn until the fonts are ready. The return must stay below the hooks, which have
  // to run in the same order at each drawing.
  if (!useFonts()) return null;
  return (
    <TouchGround>
      {shown ? (
        <Stage onLeave={() => setShown(undefined)}>{shown.element}</Stage>
      ) : (
        <Contents onChoose={(element) => setShown({ element })} />
      )}
    </TouchGround>
  );
}

/** The application's buttons need a container, and only stories have one. */
const Choice = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.choice}>
    <TypographyLegacy.CaptionSemiBold color={FontColor.PRIMARY}>{title}</TypographyLegacy.CaptionSemiBold>
  </Touchable>
);

/**
 * `draw` runs in the press handler, not while the list is drawn, so a story costs nothing until
 * chosen and starts afresh each time. Titles and names serve as keys: group titles must be unique,
 * and story names unique within their group.
 */
const Contents = ({ onChoose }: { onChoose: (element: ReactNode) => void }) => (
  <ScrollView contentContainerStyle={styles.list}>
    {groups.map((group) => (
      <View key={group.title}>
        <TypographyLegacy.Headline role="heading">{group.title}</TypographyLegacy.Headline>
        {group.stories.map(({ name, story }) => (
          <Choice key={name} title={name} onPress={() => onChoose(draw(group, story))} />
        ))}
      </View>
    ))}
  </ScrollView>
);

/**
 * The story and the panel are siblings, so toggling a panel leaves the story mounted with its
 * state.
 */
function Stage({ children, onLeave }: { children: ReactNode; onLeave: () => void }) {
  // Holds the open panel itself, so at most one is open. Pressing its button again closes it,
  // pressing another's replaces it, and leaving the stage forgets it.
  const [open, setOpen] = useState<Panel>();
  return (
    <SafeAreaProvider>
      <View style={styles.screen}>{children}</View>
      {open && (
        <ScrollView role="region" aria-label={open.title} style={styles.panel} contentContainerStyle={styles.entries}>
          <open.Content />
        </ScrollView>
      )}
      <SafeAreaView edges={['bottom']} style={styles.bar}>
        <Choice title="Catalogue" onPress={onLeave} />
        {panels.map((panel) => (
          <Choice key={panel.title} title={panel.title} onPress={() => setOpen(panel === open ? undefined : panel)} />
        ))}
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/**
 * A scroll view grows by default; `flexGrow: 0` holds the panel to its set height and leaves the
 * rest to the story.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.SURFACE[100] },
  list: { paddingHorizontal: gridUnits(2), paddingVertical: gridUnits(7), gap: gridUnits(3) },
  choice: { justifyContent: 'center', minHeight: 36, paddingHorizontal: gridUnits(2) },
  panel: { flexGrow: 0, height: gridUnits(20), backgroundColor: COLORS.SURFACE[200] },
  entries: { padding: gridUnits(2) },
  bar: { flexDirection: 'row', justifyContent: 'space-around' },
});
