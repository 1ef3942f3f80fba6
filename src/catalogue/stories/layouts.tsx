/*
 * Shows the building blocks for arranging screens: cards, stacks, grids, separators, a
 * keyboard-aware screen, and whole-screen layouts with a button or a result message. Most pieces
 * are static and use an empty handler where something should be tappable. State appears in two
 * places, the text typed above the keyboard and the position in the list of result screens. The
 * styles come first because some of the content is built while the module loads.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '@/components/layout/Card';
import { DismissKeyboard } from '@/components/layout/DismissKeyboard';
import { FullHeightSpacer } from '@/components/layout/FullHeightSpacer';
import { Grid } from '@/components/layout/Grid';
import { LineSeparator } from '@/components/layout/LineSeparator';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Stack } from '@/components/layout/Stack';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import { BottomButtonLayout } from '@/components/screens/BottomButtonLayout';
import { FinancesLayout } from '@/components/screens/FinancesLayout';
import { InfoScreenLayout, type InfoScreenLayoutProps } from '@/components/screens/InfoScreenLayout';
import { SelectableListItemImage } from '@/components/lists/SelectableListItemImage';
import { TextField } from '@/components/textFields/TextField';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';

/**
 * Shared by the pieces that should act as pressable but have nothing to do; the first card leaves
 * it out to show the plain kind.
 */
const nothing = () => {};

/**
 * Must stay above the results list: that array holds an element that reads styles.ownText as soon
 * as the module is evaluated, and a const cannot be read before its declaration has run.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.GREY_BLUE },
  page: { padding: gridUnits(2) },
  ownText: { justifyContent: 'center' },
  padded: { padding: gridUnits(2) },
  square: { width: gridUnits(3), height: gridUnits(3), backgroundColor: COLORS.PRIMARY[300] },
  tile: { width: gridUnits(11), paddingVertical: gridUnits(1), backgroundColor: COLORS.SURFACE[100] },
});

/**
 * Names are wrapped in objects because the render function below destructures a name from each
 * item. Both grids use the same five items, so only their column settings differ: with three
 * columns, five items leave a last row of two.
 */
const categories = ['Bebidas', 'Botanas', 'Cuidado personal', 'Mascotas', 'Farmacia'].map((name) => ({ name }));
/**
 * A plain render function for Grid, not a component, so it must not use hooks of its own.
 */
const category = ({ name }: { name: string }) => (
  <View style={styles.tile}>
    <TypographyLegacy.Caption alignment={FontAlignment.CENTER}>{name}</TypographyLegacy.Caption>
  </View>
);

export function LayoutPrimitives() {
  return (
    <ScrollView style={styles.ground} contentContainerStyle={styles.page}>
      <Stack space={gridUnits(2)}>
        <Card style={styles.padded}>
          <TypographyLegacy>Una tarjeta</TypographyLegacy>
        </Card>
        <Card style={styles.padded} onPress={nothing}>
          <TypographyLegacy>Una tarjeta que se puede tocar</TypographyLegacy>
        </Card>
        <Stack horizontal centered space={gridUnits(1)}>
          <View style={styles.square} />
          <View style={styles.square} />
          <TypographyLegacy>Uno tras otro</TypographyLegacy>
        </Stack>
        <LineSeparator />
        <LineSeparator style={{ backgroundColor: COLORS.SURFACE[400] }} />
        <Grid items={categories} renderItem={category} />
        <Grid items={categories} renderItem={category} columns={3} columnSpacing={8} isFlexColumn={false} />
      </Stack>
    </ScrollView>
  );
}

/** The field stays in sight above the keyboard; a tap beside it hides the keyboard. */
export function ScreenWithKeyboard() {
  // The nesting matters: DismissKeyboard surrounds the whole content so that taps beside the field
  // land on it, and the spacer between title and field takes up the free height, which puts the
  // field at the bottom where the keyboard would cover it.
  const [name, setName] = useState('');
  return (
    <SafeAreaScreen withTopOffset withoutBottomOffset={false} style={styles.page}>
      <DismissKeyboard>
        <ViewAvoidingKeyboard>
          <TypographyLegacy.H2>¿Cómo se llama tu tienda?</TypographyLegacy.H2>
          <FullHeightSpacer />
          <TextField label="Nombre de la tienda" value={name} onChangeText={setName} />
        </ViewAvoidingKeyboard>
      </DismissKeyboard>
    </SafeAreaScreen>
  );
}

/**
 * Button props are left out of the type because InfoScreen adds the same ones to every entry. The
 * first entry names no type and so shows what the layout does by default. The message entry passes
 * children in place of a title and description.
 */
const results: Omit<InfoScreenLayoutProps, 'buttonProps'>[] = [
  {
    title: '¡Listo, ofrece pagos de servicios y recargas de tiempo aire!',
    description: 'Agrega saldo y comienza a recibir ganancias por cada cobro',
  },
  { type: 'error', title: 'No pudimos registrar tu pago', description: 'Revisa tu conexión e inténtalo de nuevo.' },
  { type: 'warning', title: 'Falta un dato' },
  {
    type: 'message',
    children: (
      <Stack fullHeight centered style={styles.ownText}>
        <TypographyLegacy.H2>Comprobante enviado</TypographyLegacy.H2>
      </Stack>
    ),
  },
  { type: 'pending', title: 'Tu pago está en proceso', description: 'Puede tardar hasta un minuto.' },
];

/** The button leads to the next kind. */
export function InfoScreen() {
  // An index into the results. The remainder wraps it round: with five entries, pressing at 3
  // gives 4 and pressing at 4 gives 0, so the index never leaves the array. Adding an entry needs
  // no change here, but the list must not be empty.
  const [shown, setShown] = useState(0);
  return (
    <InfoScreenLayout
      {...results[shown]}
      buttonProps={{ title: 'Continuar', onPress: () => setShown((shown + 1) % results.length) }}
    />
  );
}

/**
 * Names double as React keys in the list, so each may appear only once. The list is long enough to
 * show how the layout treats tall content above its button.
 */
const banks = [
  'Afirme',
  'Banco Azteca',
  'Banorte',
  'BBVA',
  'Citibanamex',
  'HSBC',
  'Inbursa',
  'Santander',
  'Scotiabank',
];

/**
 * The button is described through buttonProps and drawn by the layout, so the children hold just
 * the content above it.
 */
export function BottomButton() {
  return (
    <BottomButtonLayout buttonProps={{ title: 'Continuar', onPress: nothing }}>
      <View style={styles.page}>
        {banks.map((bank) => (
          <SelectableListItemImage key={bank} title={bank} iconName="chevron-right" onPress={nothing} />
        ))}
      </View>
    </BottomButtonLayout>
  );
}

/**
 * The layout gets only children, so whatever else appears around the heading comes from
 * FinancesLayout itself.
 */
export function Finances() {
  return (
    <FinancesLayout>
      <View style={styles.page}>
        <TypographyLegacy.H2>Tu crédito</TypographyLegacy.H2>
      </View>
    </FinancesLayout>
  );
}
