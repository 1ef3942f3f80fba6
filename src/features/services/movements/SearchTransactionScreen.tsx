import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cashMachinePNG, emptySearchPNG } from '@/assets/illustrations/illustrations';
import { tolvekLogoWithName } from '@/assets/logo/logo';
import { Touchable } from '@/components/buttons/Touchable';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { ViewAvoidingKeyboard } from '@/components/layout/ViewAvoidingKeyboard';
import EmptyResult from '@/components/loading/EmptyResult';
import { SearchInputButton } from '@/components/marketplace/SearchInputButton';
import { Picture, type PictureProps } from '@/components/pictures/Picture';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { ServiceAndChargesFlowScreen as Route } from '@/navigation/routes';
import { useSafeArea } from '@/ports/accessors';
import { useTranslation } from '@/texts/TranslationProvider';
import { useGetTransactionHistory } from '../operations';
import { equalBars, Placeholders } from '../shared/Placeholders';
import { useServicesFlow } from '../shared/useServicesFlow';
import { TransactionsList } from './TransactionsList';
import { useOpenMovement } from './useOpenMovement';

const SHORTEST_SEARCH = 3;

const ListLoader = () => <Placeholders bars={equalBars(10, 48)} />;

const ContentMessage = ({ image, ...texts }: { title: string; description: string; image: PictureProps['source'] }) => (
  <EmptyResult {...texts} imageSource={image} imageStyle={styles.picture} containerStyle={styles.message} />
);

function Results({ search }: { search: string }) {
  const messages = useTranslation().t.serviceAndChargesSearchTransactionScreen.contentSearchInfoMessage;
  const openMovement = useOpenMovement();
  const { transactions, isLoading, error, getTransactionHistory, retry } = useGetTransactionHistory({ search });
  const ask = useEffectEvent(getTransactionHistory);
  useEffect(() => {
    if (search.length >= SHORTEST_SEARCH) ask();
  }, [search]);

  if (isLoading) return <ListLoader />;
  if (!search) return <ContentMessage {...messages.search} image={cashMachinePNG} />;
  if (error)
    return <ReadFailure silent error={error} screen={Route.SERVICE_AND_CHARGES_SEARCH_TRANSACTION} onRetry={retry} />;
  const days = transactions?.months.flatMap((month) => month.days) ?? [];
  if (days.length === 0) return <ContentMessage {...messages.empty} image={emptySearchPNG} />;
  return <TransactionsList transactions={days} containerStyle={styles.list} onPaymentTransactionPress={openMovement} />;
}

export function ServiceAndChargesSearchTransactionScreen() {
  const texts = useTranslation().t.serviceAndChargesSearchTransactionScreen;
  const flow = useServicesFlow();
  const { top } = useSafeArea();
  const [search, setSearch] = useState('');

  const cancel = () => {
    setSearch('');
    flow.goToPreviousScreen();
  };
  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <ViewAvoidingKeyboard additionalOffset={-top}>
        <View style={[styles.band, { height: top + 90 }]}>
          <Picture source={tolvekLogoWithName} contentFit="contain" style={styles.logo} />
          <View style={styles.row}>
            <SearchInputButton
              placeholder={texts.searchInputPlaceholder}
              value={search}
              onChangeText={setSearch}
              style={styles.field}
            />
            <Touchable onPress={cancel} style={styles.cancel}>
              <TypographyLegacy.CaptionSemiBold color={FontColor.WHITE}>
                {texts.cancelLabel}
              </TypographyLegacy.CaptionSemiBold>
            </Touchable>
          </View>
        </View>
        <Results search={search} />
      </ViewAvoidingKeyboard>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  band: {
    justifyContent: 'flex-end',
    gap: gridUnits(0.5),
    paddingBottom: gridUnits(0.5),
    backgroundColor: COLORS.PRIMARY[500],
  },
  logo: { height: gridUnits(3) },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: gridUnits(2) },
  field: { flex: 1 },
  cancel: { paddingHorizontal: gridUnits(2), paddingVertical: 14 },
  picture: { width: 102, height: 102 },
  message: { padding: gridUnits(2) },
  list: { paddingTop: gridUnits(1) },
});
