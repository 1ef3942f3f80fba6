/*
 * Shows the notices: static banners and notifications, undo notices that come and go, and two
 * kinds of modal. The static ones share one pair of texts and differ in their props.
 * `UndoNotifications` plays the owner of a deletion and logs what such an owner would be told,
 * while `NotificationModals` sets a modal opened through a ref beside one steered by a `visible`
 * flag.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Banner } from '@/components/notices/Banner';
import { Notification } from '@/components/notices/Notification';
import { NotificationModal, type NotificationModalHandle } from '@/components/notices/NotificationModal';
import { PopUpPortal } from '@/components/notices/PopUpPortal';
import { UndoNotification } from '@/components/notices/UndoNotification';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TypographyLegacy } from '@/components/typography/TypographyLegacy';

const texts = { title: 'Tu cupón ya casi es tuyo', description: 'Agrega $ 120.00 más a tu carrito para poder usarlo.' };

export function Banners() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Banner.Notification {...texts} rounded />
      <Banner.Warning {...texts} rounded iconName="alert-circle" />
      <Banner.Danger {...texts} rounded />
      <Banner.Success {...texts} />
    </ScrollView>
  );
}

export function Notifications() {
  // The position in this array picks the props below. Indexes 0 to 2 get a button and square
  // corners, index 3 is rounded without a button, and index 1, the warning, is the one given the
  // label "Aceptar". Reordering the kinds moves these props to others.
  const kinds = [Notification.Normal, Notification.Warning, Notification.Danger, Notification.Success];
  return (
    <ScrollView>
      {kinds.map((Kind, index) => (
        <View key={index} style={styles.holder}>
          <Kind {...texts} rounded={index === 3} withButton={index < 3} buttonText={index === 1 ? 'Aceptar' : ''} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Kept apart from the informing kinds because these take an `undoAction`. The `as const` keeps the
 * names as literal types, which lets them index `UndoNotification`.
 */
const undoable = ['Delete', 'DeleteContact'] as const;
const informing = ['Coverage', 'BnplWarning', 'Favorite', 'Success'] as const;

/** The owner deletes when a notice hides without an undo. */
export function UndoNotifications() {
  const [shown, setShown] = useState('');
  const [log, setLog] = useState<string[]>([]);
  // A ref, not state: the hiding callback must read what `undoAction` has just written, even if
  // that callback was created in an earlier drawing.
  const isUndone = useRef(false);
  const tell = (text: string) => setLog((all) => [...all, text]);

  const open = (name: string) => {
    // Cleared before each showing; otherwise one undo would make later notices log "se queda" too.
    isUndone.current = false;
    setShown(name);
  };
  const state = (name: string) => ({
    isNotificationShown: shown === name,
    // The argument is ignored, so any call counts as hiding. When "Delete" hides by itself the log
    // gains "Delete terminó"; when `undoAction` has run first, it gains "deshacer, se queda".
    setIsNotificationShown: () => {
      setShown('');
      tell(isUndone.current ? 'se queda' : `${name} terminó`);
    },
  });
  const undoAction = () => {
    isUndone.current = true;
    tell('deshacer');
  };
  return (
    <View style={styles.low}>
      {undoable.map((name) => {
        // The component goes into a capitalised variable because JSX reads a lower-case tag as a
        // built-in element.
        const Kind = UndoNotification[name];
        return <Kind key={name} {...state(name)} undoAction={undoAction} />;
      })}
      {informing.map((name) => {
        const Kind = UndoNotification[name];
        return <Kind key={name} {...state(name)} />;
      })}
      {[...undoable, ...informing].map((name) => (
        <Button.Secondary key={name} small title={name} onPress={() => open(name)} />
      ))}
      <TypographyLegacy.Caption>{`Pasó: ${log.join(', ')}`}</TypographyLegacy.Caption>
    </View>
  );
}

export function NotificationModals() {
  const [kind, setKind] = useState<'success' | 'warning' | 'error'>('success');
  const [isPopUp, setPopUp] = useState(false);
  const notice = useRef<NotificationModalHandle>(null);
  return (
    <View style={styles.low}>
      {(['success', 'warning', 'error'] as const).map((name) => (
        <Button.Secondary
          key={name}
          small
          title={name}
          onPress={() => {
            // `setKind` just schedules a drawing, so `open()` is called while the modal still has
            // the former kind in its props; the new kind arrives with the drawing that follows.
            // For "error" the modal also gets no `onPress`.
            setKind(name);
            notice.current?.open();
          }}
        />
      ))}
      <Button.Secondary small title="PopUp" onPress={() => setPopUp(true)} />
      <NotificationModal
        ref={notice}
        notificationType={kind}
        title="Tu saldo es bajo"
        description="Agrega saldo para seguir cobrando servicios a tus clientes."
        buttonLabel="Agregar saldo"
        onPress={kind === 'error' ? undefined : () => undefined}
      />
      <PopUpPortal
        visible={isPopUp}
        title="¡Listo!"
        description="Tu terminal ya está vinculada con tu negocio."
        onContinue={() => setPopUp(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: gridUnits(2), gap: gridUnits(1) },
  holder: { height: gridUnits(22) },
  low: { flex: 1, justifyContent: 'flex-end', padding: gridUnits(2), gap: gridUnits(1) },
});
