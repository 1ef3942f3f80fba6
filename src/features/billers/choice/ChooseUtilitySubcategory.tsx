/*
 * Lets the seller narrow a utility payment to one kind of service before choosing the company.
 * `useSubcategories` gives both the entries and the state of their read, which decides between
 * skeleton, failure and list. A press carries the payment method and category from the route on to
 * the biller list, together with the chosen subcategory.
 */
import { ScrollView } from 'react-native';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { SelectableListItemWithImageIcon } from '@/components/lists/SelectableListItem';
import { COLORS } from '@/components/tokens/colors';
import type { UtilitySubcategoryType } from '@/domain/sales/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { RootFlowName, SellBillerFlowScreen } from '@/navigation/routes';
import { useNavigation, useParams } from '@/ports/accessors';
import { useSendAnalyticsEvent, useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { Unread } from '../Unread';
import { BillerSkeletonLoader } from './BillerSkeletonLoader';
import { Question, SelectableList } from './lists';
import { useSubcategories } from './subcategories';

export function ChooseUtilitySubcategory() {
  const { t } = useTranslation();
  const { payingWith, category } = useParams(SellBillerFlowScreen.CHOOSE_UTILITY_SUBCATEGORY);
  const { currentFlow } = useNavigation(RootFlowName.SELL_BILLER);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { subcategories, read } = useSubcategories();
  useSetScreenAnalytics(SellBillerFlowScreen.CHOOSE_UTILITY_SUBCATEGORY);

  // The move to the next screen comes first and the event is not awaited, so tracking can't hold
  // the seller up.
  function choose(subcategory: UtilitySubcategoryType) {
    currentFlow.pushToChooseBiller({ payingWith, subcategory, category });
    void sendAnalyticsEvent(EventType.SELL_UTILITY_SUBCATEGORY, { subcategory });
  }

  if (read.isLoading) return <BillerSkeletonLoader.Subcategory />;
  // Checked after loading and before the list, so an empty list is not drawn in place of a failed
  // first read. `Unread` offers the retry.
  if (read.isLoadingError) return <Unread read={read} />;
  return (
    <SafeAreaScreen backgroundColor={COLORS.SURFACE[200]} withoutBottomOffset={false}>
      <Question>{t.chooseUtilitySubcategory.whatServiceWillYouPay}</Question>
      <ScrollView>
        <SelectableList>
          {subcategories.map(({ subcategory, title, picture }) => (
            <SelectableListItemWithImageIcon
              key={subcategory}
              title={title}
              imageAddress={picture}
              onPress={() => choose(subcategory)}
            />
          ))}
        </SelectableList>
      </ScrollView>
    </SafeAreaScreen>
  );
}
