/*
 * Puts the terminal's dialogs behind buttons and shows the commission breakdown for two fixed
 * totals. One string names the dialog on view, and each dialog's callbacks lead to the same
 * `hide`, so no permission or feature is requested from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ModalRequestActivateBluetooth } from '@/components/terminal/pairing/ModalRequestActivateBluetooth';
import { gridUnits } from '@/components/tokens/gridUnits';
import { CommissionBreakdown } from '@/features/terminal/pad/CommissionBreakdown';
import { ReadinessModals } from '@/features/terminal/readiness/ReadinessModals';
import { TerminalAdvertisementModal } from '@/features/terminal/TerminalAdvertisementModal';

/** The dialogs that the stand-in for the card reader never brings up. */
export function TerminalDialogs() {
  // `ReadinessModals` covers two of the names by itself: it receives "permissions" or "features"
  // as its `modal`, and undefined for the others. The comparison also narrows the string to the
  // values that the prop accepts.
  const [shown, setShown] = useState('');
  const hide = () => setShown('');
  return (
    <View style={styles.list}>
      {['advertisement', 'permissions', 'features', 'bluetooth'].map((name) => (
        <Button.Secondary key={name} title={name} onPress={() => setShown(name)} />
      ))}
      <TerminalAdvertisementModal isVisible={shown === 'advertisement'} topAction={hide} bottomAction={hide} />
      <ReadinessModals
        modal={shown === 'permissions' || shown === 'features' ? shown : undefined}
        handleRequestPermissions={hide}
        handleActivateFeatures={hide}
        onCancel={hide}
      />
      <ModalRequestActivateBluetooth visible={shown === 'bluetooth'} onClose={hide} onContinue={hide} />
    </View>
  );
}

/**
 * Stateless, so a plain arrow suffices. The totals differ fivefold, 10,000 against 2,000, to
 * compare the breakdown at two sizes.
 */
export const CommissionBreakdowns = () => (
  <View style={styles.list}>
    <CommissionBreakdown total={10_000} />
    <CommissionBreakdown total={2000} />
  </View>
);

const styles = StyleSheet.create({ list: { gap: gridUnits(2), padding: gridUnits(2) } });
