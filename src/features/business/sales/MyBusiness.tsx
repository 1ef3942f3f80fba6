import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ModalWithDatePicker } from '@/components/calendars/ModalWithDatePicker';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { LoadingWrapper } from '@/components/loading/Loader';
import { PopUpPortal as MyBusinessPopUp } from '@/components/notices/PopUpPortal';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { MyBusinessFlowScreen as Route } from '@/navigation/routes';
import { useOnReturn } from '@/state/hooks/useOnFocus';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { SalesList } from './SalesList';
import { datePickerCategorizer } from './salesRange';
import { useOpenSale } from './useOpenSale';
import { useReport } from './useReport';
import { useSalesRange } from './useSalesRange';

export function MyBusiness() {
  const { t } = useTranslation();
  const { sales, params, today, start, end, startPicker, endPicker, chooseRange } = useSalesRange();
  const { transactions, isLoading, error, refetch } = sales;
  const { downloadTransactionsReport, isDownloading, isSaved, acknowledge } = useReport(params);
  const handlePress = useOpenSale();
  useOnReturn(refetch);
  useSetScreenAnalytics(Route.MY_BUSINESS);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);

  const isEmpty = transactions.length === 0;
  const label = datePickerCategorizer(start, end, t, today);
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <LoadingWrapper isLoading={isLoading}>
        <Button.Secondary small icon="calendar" title={label} onPress={chooseRange} style={styles.range} />
        {error && isEmpty ? (
          <ScrollView contentContainerStyle={styles.failure}>
            <ReadFailure sharesScreen error={error} screen={Route.MY_BUSINESS} onRetry={refetch} />
          </ScrollView>
        ) : (
          <SalesList sales={sales} start={start} onPress={handlePress} />
        )}
        <View style={styles.foot}>
          <Button.Primary
            icon="download"
            title={t.myBusiness.downloadReport}
            disabled={isEmpty}
            isLoading={isDownloading}
            onPress={downloadTransactionsReport}
          />
        </View>
        <ModalWithDatePicker {...startPicker} />
        <ModalWithDatePicker {...endPicker} />
      </LoadingWrapper>
      <MyBusinessPopUp
        visible={isSaved}
        title={t.myBusiness.reportDownloaded}
        description={t.myBusiness.reportDownloaded}
        onContinue={acknowledge}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  /** As wide as its label: narrow for one day, wide for two dates. */
  range: { alignSelf: 'flex-start', margin: gridUnits(2) },
  failure: { flexGrow: 1 },
  foot: { padding: gridUnits(2), borderTopWidth: 1, borderTopColor: COLORS.SURFACE[400] },
});
