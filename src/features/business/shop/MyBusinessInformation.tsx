/*
 * Shows the shop's name, trade, address and map, read from the user's record. The same record
 * feeds the marker hook, whose result goes both to the map and to the address editor. Until a shop
 * can be taken from the record, a placeholder with a retry stands in for the page. The pencil that
 * opens the editor depends on a feature flag.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { getPixelsHeight, getPixelsWidth } from '@/components/tokens/pixels';
import { TablerIcon } from '@/components/tokens/TablerIcon';
import { FONT_COLOR, Typography } from '@/components/typography/Typography';
import { getFeatureFlagValue, MarketplaceFeatureFlags } from '@/domain/configuration/featureFlags';
import { UserInformation } from '@/domain/session/UserInformation';
import { MY_BUSINESS_INFORMATION_EDIT_SCREENS, MyAccountFlowScreen } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useGetFeatureFlagsFromAsyncStorage } from '@/state/featureFlags';
import { useGetUserInformation } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { ScrollingPage } from '../ScrollingPage';
import { Unread } from '../Unread';
import { FullAddressLogic } from './FullAddressLogic';
import { MapPreview } from './MapPreview';
import { StackV2 } from './StackV2';
import { useShopMarkers } from './useShopMarkers';

const screen = MyAccountFlowScreen.MY_BUSINESS_INFORMATION;

/**
 * The value takes all the width that is left in its line, which pushes a child such as the pencil
 * to the far end.
 */
const Row = ({ label, value, children }: { label: string; value: string; children?: ReactNode }) => (
  <StackV2 style={styles.row}>
    <Typography.Caption>{label}</Typography.Caption>
    <View style={styles.line}>
      <Typography.Caption color={FONT_COLOR.MEDIUM} style={styles.value}>
        {value}
      </Typography.Caption>
      {children}
    </View>
  </StackV2>
);

export function MyBusinessInformation() {
  const { t } = useTranslation();
  const { currentFlow } = useNavigation(screen);
  const { userInformation, error, refetch } = useGetUserInformation();
  const flags = useGetFeatureFlagsFromAsyncStorage();
  // Called before it is known whether there is a shop, since hooks may not come after the early
  // return below. It accepts an undefined user and then yields no markers.
  const markers = useShopMarkers(userInformation);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[500]);

  const shop = UserInformation.getShop(userInformation);
  if (!shop) {
    // A record without a shop is no answer that is still on its way.
    const failure = error ?? Boolean(userInformation);
    // With no error and no record yet, the value is false. With a record that has no shop it is
    // true, and a real error takes precedence over both.
    return <Unread silent error={failure} screen={screen} onRetry={refetch} />;
  }

  const texts = t.myBusinessInformation;
  // The markers are handed over as they are at the touch. They are undefined as long as the
  // address has not been placed on the map, so the editor has to cope with a location without
  // them.
  const edit = () =>
    currentFlow.pushToEdit({
      screen: MY_BUSINESS_INFORMATION_EDIT_SCREENS.ADDRESS,
      currentInformation: { location: { markers } },
    });
  // A shop without an address still gets its row, with an empty value, so the pencil stays within
  // reach for entering one. The map's caption also stays when there are no markers, with nothing
  // beneath it.
  return (
    <ScrollingPage>
      <Row label={texts.name} value={shop.label} />
      <Row label={texts.commercialBussines} value={t.yourShop.categories[shop.businessCategory]} />
      <Row label={texts.address} value={shop.address ? FullAddressLogic.getFullAddressFormatted(shop.address) : ''}>
        {getFeatureFlagValue(flags, MarketplaceFeatureFlags.isChangeAddressVisible) && (
          <TablerIcon
            name="pencil"
            size={getPixelsWidth(24)}
            color={COLORS.PRIMARY[500]}
            aria-label={texts.editAddress}
            onPress={edit}
          />
        )}
      </Row>
      <StackV2 gap={8}>
        <Typography.Caption>{texts.map}</Typography.Caption>
        <MapPreview markers={markers} />
      </StackV2>
    </ScrollingPage>
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: getPixelsHeight(16), borderBottomWidth: 1, borderBottomColor: COLORS.SURFACE[400] },
  line: { flexDirection: 'row', alignItems: 'center', gap: getPixelsWidth(16) },
  value: { flex: 1 },
});
