import { showAlert } from '@/platform/alert';
import { pickContact } from '@/platform/contactPicker';
import type { finances } from '@/texts/financing';

/** Android's alert has no room for more buttons. */
const MOST_CHOICES = 3;

/** One number of one of the phone's contacts, as it is written there. */
export async function pickPhoneNumber({ noNumber, whichNumber }: typeof finances.referenceForm) {
  const picked = await pickContact().catch(() => undefined);
  if (!picked) return undefined;

  const numbers = [...new Set(picked)].slice(0, MOST_CHOICES);
  if (numbers.length === 0) showAlert(noNumber);
  if (numbers.length <= 1) return numbers[0];
  return new Promise<string | undefined>((choose) =>
    showAlert(
      whichNumber,
      undefined,
      numbers.map((number) => ({ text: number, onPress: () => choose(number) })),
      { cancelable: true, onDismiss: () => choose(undefined) },
    ),
  );
}
