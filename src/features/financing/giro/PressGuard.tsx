import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { useAfter } from '@/state/hooks/useAfter';

/** Milliseconds in which a lifted finger has become a press. */
const GRACE = 250;

/**
 * A press on a button takes the focus from a field, whose save would disable the button under the finger. So the
 * buttons hear of a save only once no finger is on them.
 */
export function PressGuard({ isSaving, children }: { isSaving: boolean; children: (isBusy: boolean) => ReactNode }) {
  const [isTouched, setTouched] = useState(false);
  const [isBusy, setBusy] = useState(false);
  if (isBusy && !isSaving) setBusy(false);

  useAfter(GRACE, () => setBusy(true), isSaving && !isTouched);

  const touch = () => setTouched(true);
  const lift = () => setTouched(false);
  return (
    <View
      onTouchStart={touch}
      onTouchEnd={lift}
      onTouchCancel={lift}
      onPointerDown={touch}
      onPointerUp={lift}
      onPointerLeave={lift}
      style={styles.buttons}
    >
      {children(isBusy)}
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { gap: gridUnits(0.5) } });
