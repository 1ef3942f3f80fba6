/*
 * Shows the app's buttons side by side in their different states, for checking them by eye. One
 * story crosses the three main kinds with the same four states; the other gathers the variants
 * that do not fit that grid, along with icon buttons and links. No press handlers are passed, so
 * the stories show looks only.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Link } from '@/components/buttons/Link';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';

/**
 * flatMap turns three kinds into one flat list of twelve buttons. As all of them are siblings,
 * each key joins the kind's index with a suffix, such as '1 icon'; the index alone would repeat
 * four times.
 */
export function Buttons() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {[Button.Primary, Button.Secondary, Button.Tertiary].flatMap((Kind, index) => [
        <Kind key={`${index}`} title="Continuar" />,
        <Kind key={`${index} icon`} title="Añadir" icon="plus" small />,
        <Kind key={`${index} disabled`} title="Continuar" disabled />,
        <Kind key={`${index} loading`} title="Continuar" isLoading />,
      ])}
    </ScrollView>
  );
}

/**
 * Includes a title too long for one line, to show how the button copes with it, and the danger
 * look in its normal, disabled and loading states. The icon buttons form three rows, one per kind,
 * each with a normal, a small and a disabled button.
 */
export function OtherButtons() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Button.Primary title="Cobrar" squared />
      <Button.Primary title="Un título que no cabe en una sola línea del botón" icon="plus" />
      <Button.Secondary title="Ver más" rightIcon="chevron-right" />
      <Button.Tertiary title="Cancelar pedido" danger icon="trash" />
      <Button.Tertiary title="Cancelar pedido" danger disabled />
      <Button.Tertiary title="Cancelar pedido" danger isLoading />
      <Button.Tertiary title="Continuar" color={COLORS.SUCCESS[500]} transparent rightIcon="arrow-right" />
      {[IconButton.Primary, IconButton.Secondary, IconButton.Tertiary].map((Kind, index) => (
        <View key={index} style={styles.row}>
          <Kind iconName="plus" title="Más" />
          <Kind iconName="plus" title="Más" small />
          <Kind iconName="plus" title="Más" disabled />
        </View>
      ))}
      <Link>Volver a enviar</Link>
      <Link captionBold>Aviso de privacidad</Link>
    </ScrollView>
  );
}

/**
 * Declared below the components that use it, which works because they read it only when rendering,
 * after the module has finished loading.
 */
const styles = StyleSheet.create({
  list: { padding: gridUnits(2), gap: gridUnits(1) },
  row: { flexDirection: 'row', gap: gridUnits(2) },
});
