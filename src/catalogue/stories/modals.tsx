/*
 * Offers buttons that bring up the modal variants and the platform alert, and shows on the page
 * how they were answered. In `Modals` a single string decides which dialog is visible, and the
 * dialogs' actions share one handler that hides them and raises a counter. `Alerts` keeps a list
 * instead, because there the answer itself matters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CustomModal } from '@/components/modals/CustomModal';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { showAlert } from '@/platform/alert';

/**
 * One element serves several dialogs, and the long one holds it three times. That works because a
 * React element is just an immutable description, drawn separately at each place.
 */
const text = <TypographyLegacy.Caption>Si sales ahora no se guardarán los cambios actuales.</TypographyLegacy.Caption>;

export function Modals() {
  // Holds the name of the dialog on view. Each `visible` compares it with a different name, so two
  // dialogs cannot be open together.
  const [shown, setShown] = useState('');
  const [answers, setAnswers] = useState(0);
  // Shared by both sides of each dialog, so the counter tells that an answer came but not which.
  // The updater form counts on from the latest value.
  const hide = () => {
    setShown('');
    setAnswers((count) => count + 1);
  };
  // The names in this list are both button titles and the values compared in `visible` below;
  // renaming one here alone leaves its dialog unreachable. "Larga" is the horizontal modal again,
  // with a long title, three paragraphs and a disabled right action.
  return (
    <View style={styles.list}>
      {['Cancelation', 'Horizontal', 'Vertical', 'Larga', 'Base'].map((name) => (
        <Button.Secondary key={name} title={name} onPress={() => setShown(name)} />
      ))}
      <TypographyLegacy.Paragraph>{`Respuestas: ${answers}`}</TypographyLegacy.Paragraph>
      <CustomModal.Cancelation
        visible={shown === 'Cancelation'}
        title="¿Quieres salir del registro?"
        description="Perderás los datos que ya escribiste."
        actionLeft={hide}
        actionRight={hide}
      />
      <CustomModal.Horizontal
        visible={shown === 'Horizontal'}
        title="¿Quieres retroceder?"
        showImage
        leftActionLabel="Cancelar"
        leftAction={hide}
        rightActionLabel="Continuar"
        rightAction={hide}
      >
        {text}
      </CustomModal.Horizontal>
      <CustomModal.Horizontal
        visible={shown === 'Larga'}
        title="¿Quieres salir sin guardar los datos de tu negocio?"
        showImage
        leftActionLabel="Regresar"
        leftAction={hide}
        rightActionLabel="Sí, salir sin actualizar"
        rightAction={hide}
        disabledRightAction
      >
        {text}
        {text}
        {text}
      </CustomModal.Horizontal>
      <CustomModal.Vertical
        visible={shown === 'Vertical'}
        title="Permisos de Tolvek®"
        topActionLabel="Dar permiso"
        topAction={hide}
        bottomActionLabel="Ahora no"
        bottomAction={hide}
      >
        {text}
      </CustomModal.Vertical>
      <CustomModal visible={shown === 'Base'} style={styles.card}>
        {text}
        <Button.Primary small title="Entendido" onPress={hide} />
      </CustomModal>
    </View>
  );
}

export function Alerts() {
  const [answers, setAnswers] = useState<string[]>([]);
  // Called while the buttons are being built, this returns the handler that runs on a later press.
  // `answer('no')` therefore adds nothing until "Cancelar" is pressed.
  const answer = (text: string) => () => setAnswers((all) => [...all, text]);
  return (
    <View style={styles.list}>
      <Button.Secondary
        title="Dos avisos"
        onPress={() => {
          // Both alerts are requested in one press, without waiting for the first to be closed,
          // which tries out how `showAlert` deals with a second request.
          showAlert('¡Ups!', 'No pudimos guardar tu pedido. Inténtalo de nuevo.');
          // The message is passed as `undefined` because the buttons are the third argument. Just
          // these two buttons write to the list of answers.
          showAlert('¿Borrar la tarjeta?', undefined, [
            { text: 'Cancelar', style: 'cancel', onPress: answer('no') },
            { text: 'Borrar', style: 'destructive', onPress: answer('sí') },
          ]);
        }}
      />
      <TypographyLegacy.Paragraph>{`Respuestas: ${answers.join(', ')}`}</TypographyLegacy.Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, padding: gridUnits(2), gap: gridUnits(1) },
  card: { paddingHorizontal: gridUnits(3), gap: gridUnits(2) },
});
