import { Linking } from 'react-native';
import { MAIL_HELP } from '@/config/contact';
import { UnableToOpenEmailError } from '@/domain/errors';
import type { EmailManager } from '@/ports/device';

export class EmailManagerNative implements EmailManager {
  async openMailToTolvek() {
    try {
      await Linking.openURL(MAIL_HELP);
    } catch {
      throw new UnableToOpenEmailError();
    }
  }
}
