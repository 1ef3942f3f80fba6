/*
 * Tries the two bottom sheets with lists of selectable rows. `GestureSheets` and `PersistentSheet`
 * steer their sheet through props, the first from a table of examples, the second with no state
 * since it stays open. `HandledSheets` instead drives its sheet through a ref and counts the
 * dismissals that the sheet reports. The components themselves come from port accessors.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { useBottomSheetComponent, useExternalBottomSheet } from '@/ports/accessors';
import type { BottomSheetProps, ExternalBottomSheetHandle } from '@/ports/components';

const SHOPS = ['Abarrotes', 'Cremería', 'Dulcería', 'Farmacia', 'Minisúper', 'Panadería', 'Papelería', 'Verdulería'];

/**
 * Row names repeat when `count` exceeds the eight shops: index 8 gives 8 % 8 = 0, so its text is
 * "Abarrotes 9". The remaining props go to the scroll view after `role`, so a caller can override
 * that too.
 */
function Rows({ count, ...others }: ScrollViewProps & { count: number }) {
  // Undefined until the first press, so no row starts out checked. Holding a single index keeps at
  // most one row chosen, and the choice is lost when the list unmounts.
  const [chosen, setChosen] = useState<number>();
  return (
    <ScrollView role="radiogroup" {...others}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          role="radio"
          aria-checked={index === chosen}
          onPress={() => setChosen(index)}
          style={[styles.row, index === chosen && styles.chosen]}
        >
          <TypographyLegacy.Paragraph>{`${SHOPS[index % SHOPS.length]} ${index + 1}`}</TypographyLegacy.Paragraph>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * Visibility and closing are left out because `GestureSheets` owns them; an entry describes just
 * the sheet's look and content.
 */
type Example = Omit<BottomSheetProps, 'isVisible' | 'onClose'>;

/**
 * The keys serve as button titles and as lookup names. Heights count rows of 52, the height in
 * `styles.row`, so change the two together: "Corta" is 5 * 52 + 48 = 308, and "Larga" asks for 40
 * * 52 = 2080, taller than a phone's screen.
 */
const examples: Record<string, Example> = {
  Corta: { label: 'Ordenar por:', showLabel: true, height: 5 * 52 + 48, content: <Rows count={5} /> },
  Larga: { label: 'Tipo de negocio', showLabel: true, height: 40 * 52, content: <Rows count={40} /> },
  'Sin arrastre': {
    label: 'Elige el tipo de negocio que más se parece al tuyo',
    showLabel: true,
    height: 300,
    disabledGesture: true,
    content: <Rows count={12} />,
  },
  Cargando: { label: 'Ordenar por:', showLabel: true, height: 300, isLoading: true, content: <View /> },
};

export function GestureSheets() {
  const { BottomSheet } = useBottomSheetComponent();
  // Must start as a key of `examples`, since the lookup below asserts that an entry exists; later
  // values come from `Object.keys`. Closing leaves the name alone, so the content stays in place
  // while the sheet hides.
  const [name, setName] = useState('Corta');
  const [isVisible, setVisible] = useState(false);
  return (
    <View style={styles.list}>
      {Object.keys(examples).map((title) => (
        <Button.Secondary
          key={title}
          title={title}
          onPress={() => {
            // React batches both updates into one drawing, so the sheet becomes visible together
            // with its new content.
            setName(title);
            setVisible(true);
          }}
        />
      ))}
      <BottomSheet {...examples[name]!} isVisible={isVisible} onClose={() => setVisible(false)} />
    </View>
  );
}

export function PersistentSheet() {
  const { BottomSheet } = useBottomSheetComponent();
  return (
    <View style={styles.list}>
      <TypographyLegacy.Paragraph>La pantalla se puede tocar.</TypographyLegacy.Paragraph>
      <BottomSheet isVisible alwaysVisible showLabel label="Mi pedido" height={160} content={<Rows count={30} />} />
    </View>
  );
}

export function HandledSheets() {
  const { ExternalBottomSheet } = useExternalBottomSheet();
  // Empty until the sheet is mounted, hence the `?.` at each use. Opening and closing go through
  // this handle, with no visibility state here that could disagree with the sheet.
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  const [isLoading, setLoading] = useState(false);
  // Raised in `onDismiss`, not in the "Listo" handler, so the number shows whether `forceClose`
  // leads to a dismissal being reported.
  const [closings, setClosings] = useState(0);
  const open = (loading: boolean) => {
    setLoading(loading);
    sheet.current?.present();
  };
  return (
    <View style={styles.list}>
      <Button.Secondary title="Abrir" onPress={() => open(false)} />
      <Button.Secondary title="Abrir cargando" onPress={() => open(true)} />
      <TypographyLegacy.Paragraph>{`Cerrada ${closings} veces`}</TypographyLegacy.Paragraph>
      <ExternalBottomSheet
        refBottomSheet={sheet}
        isLoadingBodyData={isLoading}
        onDismiss={() => setClosings((count) => count + 1)}
        content={
          <View style={styles.body}>
            <Rows count={30} />
            <Button.Primary title="Listo" onPress={() => sheet.current?.forceClose()} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, padding: gridUnits(2), gap: gridUnits(1) },
  row: {
    height: 52,
    justifyContent: 'center',
    paddingHorizontal: gridUnits(2),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.SURFACE[300],
  },
  chosen: { backgroundColor: COLORS.PRIMARY[100] },
  body: { flex: 1, gap: gridUnits(2), paddingVertical: gridUnits(2) },
});
