import { StyleSheet } from 'react-native';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { dateToMonthYear } from '@/domain/dates';
import { MyAccountFlowScreen as Route } from '@/navigation/routes';
import { useDateService } from '@/ports/accessors';
import { useGetUserInformation } from '@/state/session';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { ScrollingPage } from '../ScrollingPage';
import { OptionAccountCard } from './OptionAccountCard';

/** In the order of their texts. The saved cards have a text too, and no entry. */
const options = [
  { icon: 'user', screenName: Route.MY_PERSONAL_INFORMATION },
  { icon: 'building-store', screenName: Route.MY_BUSINESS_INFORMATION },
  { icon: 'calculator', screenName: Route.MY_TOLVEK_TERMINAL },
] as const;

export function MyAccount({ isScreenInRestock = false }: { isScreenInRestock?: boolean }) {
  const { t } = useTranslation();
  const { dateService } = useDateService();
  const { userInformation } = useGetUserInformation();
  useSetScreenAnalytics(Route.MY_ACCOUNT);
  return (
    <ScrollingPage gap={gridUnits(1)}>
      <TypographyLegacy.CaptionSemiBold role="heading">
        {t.myAccount.accountInformation}
      </TypographyLegacy.CaptionSemiBold>
      {options.map((option, index) => (
        <OptionAccountCard
          key={option.screenName}
          optionAccount={{ ...t.myAccount.options[index]!, ...option }}
          fromRestock={isScreenInRestock}
        />
      ))}
      <TypographyLegacy.Caption color={FontColor.MEDIUM} alignment={FontAlignment.CENTER} style={styles.since}>
        {t.home.drawer.memberSince(dateToMonthYear(userInformation?.registrationDate ?? dateService.today()))}
      </TypographyLegacy.Caption>
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({ since: { marginTop: 'auto' } });
