/*
 * Start of adding money, with one tab for the ways to pay in and one for the deposits made so far.
 * The balance and the deposit list are separate reads that meet in the balance card: it shows an
 * error if either fails, and its refresh icon serves both. Choosing a way to pay in hands its
 * route back to this screen, which turns it into a navigation call.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { bank_x2PNG, coinPNG } from '@/assets/services/pictures';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { names } from '@/domain/names';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useOnFocus } from '@/state/hooks/useOnFocus';
import { useTranslation } from '@/texts/TranslationProvider';
import { useGetDepositList } from '../operations';
import { useBalanceProps } from '../shared/BalanceCard';
import { equalBars, Placeholders } from '../shared/Placeholders';
import { TopTabs, type TopTab } from '../shared/TopTabs';
import { useServicesFlow } from '../shared/useServicesFlow';
import { ServiceAndChargesAddFoundLayout } from './AddFoundLayout';
import { DepositsList } from './DepositsList';
import { PaymentMethodList } from './PaymentMethodList';

export const ServicesAndChargesAddFoundsHomeTabRoutes = names('PaymentMethod', 'Deposits');

/**
 * Three equal bars of height 48 stand in for the tabs' content until the deposits have been read.
 */
const AddFoundHomeTabLoader = () => <Placeholders bars={equalBars(3, 48)} />;

const AddFoundHomeTab = ({ isLoading, tabs }: { isLoading: boolean; tabs: TopTab[] }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <TopTabs tabs={tabs} placeholder={isLoading ? <AddFoundHomeTabLoader /> : undefined} />
  </ScrollView>
);

export function ServiceAndChargesAddFounds() {
  const { t } = useTranslation();
  const flow = useServicesFlow();
  // The hook's own read is switched off here; this screen asks for the balance through
  // onPressRefresh, on focus and on a press of the icon.
  const balance = useBalanceProps({ enabled: false });
  const { deposits, isLoading, error, refetch } = useGetDepositList();

  // Only the balance is handed over here. The deposits are read again on a retry or through the
  // icon after an error.
  useOnFocus(balance.onPressRefresh);

  // Failed deposits hide the balance too, so its icon reads both.
  const onPressRefresh = () => {
    // The balance is read on each press, the deposits only after they failed, so a list that
    // arrived well is not fetched again.
    balance.onPressRefresh();
    if (error) void refetch();
  };
  // The route tells the entries apart in open below, while the name is both the title and the list
  // key.
  const methods = [
    { name: t.serviceControls.speiTransfer, image: coinPNG, route: Route.SERVICE_AND_CHARGES_SPEI_TRANSFER },
    { name: t.serviceControls.bankCounter, image: bank_x2PNG, route: Route.SERVICE_AND_CHARGES_BANKS_LIST },
  ];
  // Any route but the transfer one leads to the banks list, so a third method needs a branch of
  // its own here.
  const open = (route: Route) =>
    route === Route.SERVICE_AND_CHARGES_SPEI_TRANSFER
      ? flow.pushToServiceAndChargesSPEITransfer()
      : flow.pushToServiceAndChargesBanksList();

  // An error hides the deposits only if there is no list to show. With an earlier list still at
  // hand, the tab keeps it and just the balance card reports the failure.
  return (
    <ServiceAndChargesAddFoundLayout
      balanceProps={{ ...balance, isError: balance.isError || Boolean(error), onPressRefresh }}
    >
      <AddFoundHomeTab
        isLoading={isLoading}
        tabs={[
          {
            name: ServicesAndChargesAddFoundsHomeTabRoutes.PaymentMethod,
            title: t.serviceAndChargesCommon.paymentMethod,
            page: <PaymentMethodList items={methods} onItemPress={open} />,
          },
          {
            name: ServicesAndChargesAddFoundsHomeTabRoutes.Deposits,
            title: t.serviceAndChargesCommon.deposits,
            page:
              error && !deposits ? (
                <ReadFailure
                  sharesScreen
                  silent
                  error={error}
                  screen={Route.SERVICE_AND_CHARGES_ADD_FOUNDS}
                  onRetry={refetch}
                />
              ) : (
                <DepositsList deposits={deposits} />
              ),
          },
        ]}
      />
    </ServiceAndChargesAddFoundLayout>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
