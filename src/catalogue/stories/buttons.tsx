import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { IconButton } from '../../components/buttons/IconButton';
import { Link } from '../../components/buttons/Link';
import { gridUnits } from '../../components/tokens/gridUnits';

export function Buttons() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {[Button.Primary, Button.Secondary, Button.Tertiary].flatMap((Kind, index) => [
        <Kind key={`${index}`} title="Continuar" />,
        <Kind key={`${index} icon`} title="Añadir" icon="plus" small />,
        <Kind key={`${index} disabled`} title="Continuar" disabled />,
        <Kind key={`${index} loading`} title="Continuar" isLoading />,
      ])}
      <Button.Tertiary title="Cancelar pedido" danger />
      <IconButton.Primary iconName="arrow-right" title="Siguiente" />
      <IconButton.Secondary iconName="minus" title="Menos" />
      <IconButton.Tertiary iconName="plus" title="Más" />
      <Link>Volver a enviar</Link>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: gridUnits(2), gap: gridUnits(1) } });
