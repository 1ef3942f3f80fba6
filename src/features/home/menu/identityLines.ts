import { releaseChannelIsProduction } from '@/config/releaseChannel';
import { dateToMonthYear } from '@/domain/dates';
import { UserInformation } from '@/domain/session/UserInformation';
import type { Texts } from '@/texts/esMxLocale';

/** Outside production the lines also tell testers the channel and the warehouse. */
export function identityLines(t: Texts, user: UserInformation, channel?: string, locationId?: string) {
  const isMarked = !releaseChannelIsProduction(channel);
  const { drawer } = t.home;
  return {
    shop: (UserInformation.getShopName(user) ?? '') + (isMarked ? ` - ${channel || 'NoEnv'}` : ''),
    client: drawer.clientNumber(user.shopNetsuiteId) + (isMarked ? ` - Location ${locationId ?? 'Not defined'}` : ''),
    since: user.registrationDate && drawer.memberSince(dateToMonthYear(user.registrationDate)),
  };
}
