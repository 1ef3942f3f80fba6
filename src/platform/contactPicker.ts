import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { PermissionsAndroid, Platform } from 'react-native';

/** An iPhone hands over the chosen contact without a permission, but only to this older call of the kit. */
const mayRead = async () =>
  Platform.OS !== 'android' || (await PermissionsAndroid.request('android.permission.READ_CONTACTS')) === 'granted';

/** The phone numbers of the contact that the person chooses, as they are written; nothing when none is chosen. */
export async function pickContact(): Promise<string[] | undefined> {
  const contact = (await mayRead()) ? await presentContactPickerAsync() : null;
  if (!contact) return undefined;
  return (contact.phoneNumbers ?? []).flatMap(({ number }) => number ?? []);
}
