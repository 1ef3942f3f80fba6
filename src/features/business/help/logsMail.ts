import { DEBUG_LOGS_EMAIL } from '@/config/contact';
import type { UserInformation } from '@/domain/session/UserInformation';

/** Its subject tells support whose logs these are. */
export const logsMail = (user: Pick<UserInformation, 'shopNetsuiteId' | 'shopkeeperId'> | undefined, now: Date) => ({
  to: DEBUG_LOGS_EMAIL,
  subject: `Debug logs - ${user?.shopNetsuiteId || user?.shopkeeperId || 'No ID'} - ${now.getTime()}`,
  body: 'Logs',
});
