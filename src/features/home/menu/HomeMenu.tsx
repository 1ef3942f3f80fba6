import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { homeIcons, type IconPair } from '@/assets/home/icons';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Loader } from '@/components/loading/Loader';
import { CustomModal } from '@/components/modals/CustomModal';
import { ReadFailure } from '@/components/screens/ReadFailure';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { releaseChannel } from '@/config/releaseChannel';
import { isShopkeeper } from '@/domain/session/UserRole';
import { RootFlowName, type HomeFlowScreenInMenu } from '@/navigation/routes';
import { useIsFocused, useNavigation, useSafeArea } from '@/ports/accessors';
import { useHandleGlobalError } from '@/state/errorBus';
import { useShopkeeperRoleDependantFeatures } from '@/state/remoteConfiguration';
import { useRole } from '@/state/role';
import { useAuthLogout, useGetUserInformation, useUserLocationId } from '@/state/session';
import { useTranslation } from '@/texts/TranslationProvider';
import { identityLines } from './identityLines';
import { MenuItem } from './MenuItem';

type EntryKey = HomeFlowScreenInMenu | 'LOGOUT';

const screen = RootFlowName.HOME;
const white = { color: FontColor.WHITE, numberOfLines: 1 };

export function HomeMenu() {
  const { t } = useTranslation();
  const { currentFlow, rootFlow } = useNavigation(RootFlowName.HOME);
  const { top } = useSafeArea();
  const { handleGlobalError } = useHandleGlobalError();
  const { logout } = useAuthLogout();
  const [pressed, setPressed] = useState<EntryKey>();
  const [isAsking, setIsAsking] = useState(false);
  const [isSigningOut, setIsSigningOut] = useState(false);

  const { role, isLoadingRole } = useRole();
  const { userInformation, error, refetch } = useGetUserInformation({ enabled: !isSigningOut });
  const { menuOptions, isLoadingMenuOptions, shopkeeperHasApprovedCredits } =
    useShopkeeperRoleDependantFeatures(screen);

  // A change of the shop's address may have brought another warehouse.
  const { userLocationId, refetch: refetchLocationId } = useUserLocationId();
  const isFocused = useIsFocused();
  useEffect(() => void refetchLocationId(), [isFocused, refetchLocationId]);

  const signOut = () => {
    setIsSigningOut(true);
    setIsAsking(false);
    logout().catch((error: unknown) => handleGlobalError({ error, screen }));
    rootFlow.resetToOnboarding({});
  };

  if (!userInformation && error) return <ReadFailure error={error} screen={screen} onRetry={refetch} />;
  if (!userInformation || isLoadingRole || isLoadingMenuOptions) return <Loader />;

  const { drawer } = t.home;
  const entry = (key: EntryKey, label: string, icon: IconPair, onPress: () => void, disabled = false) => (
    <MenuItem
      label={label}
      iconName={icon}
      disabled={disabled}
      selected={pressed === key}
      onPressIn={() => setPressed(key)}
      onPressOut={() => setPressed(undefined)}
      onPress={() => onPress()}
    />
  );
  const shopEntry = (key: keyof typeof drawer.entries, icon: IconPair, onPress: () => void) =>
    entry(key, drawer.entries[key], icon, onPress, !isShopkeeper(role));
  const { shop, client, since } = identityLines(t, userInformation, releaseChannel(), userLocationId);

  return (
    <SafeAreaScreen>
      <View style={[styles.band, { height: top + gridUnits(10), paddingTop: top }]}>
        <TypographyLegacy.Headline role="heading" {...white}>
          {shop}
        </TypographyLegacy.Headline>
        <TypographyLegacy.CaptionSmall {...white}>{client}</TypographyLegacy.CaptionSmall>
        <TypographyLegacy.CaptionSmall {...white}>{since}</TypographyLegacy.CaptionSmall>
      </View>
      <ScrollView contentContainerStyle={styles.entries}>
        <View>
          {shopEntry('ORDERS', homeIcons.notes, currentFlow.navigateToOrders)}
          {shopEntry('OFFERS', homeIcons.tag, currentFlow.navigateToOffers)}
          {shopEntry('COUPONS', homeIcons.ticket, currentFlow.navigateToCoupons)}
          {menuOptions?.myCharges && shopEntry('MY_BUSINESS', homeIcons.store, currentFlow.navigateToMyBusiness)}
          {shopEntry('FAVORITES_SEARCH', homeIcons.heart, currentFlow.navigateToMyFavorites)}
          {shopkeeperHasApprovedCredits && shopEntry('MY_CREDIT', homeIcons.cash, currentFlow.navigateToMyCredit)}
        </View>
        <View>
          {menuOptions?.myProfile &&
            entry('MY_ACCOUNT', drawer.myAccount, homeIcons.user, currentFlow.navigateToMyAccount)}
          {entry('HELP', drawer.help, homeIcons.help, currentFlow.navigateToHelp)}
          {entry('LOGOUT', drawer.logout, homeIcons.logout, () => setIsAsking(true))}
        </View>
      </ScrollView>
      <CustomModal.Horizontal
        visible={isAsking}
        title={drawer.doYouWantToLogout}
        leftActionLabel={t.common.cancel}
        leftAction={() => setIsAsking(false)}
        rightActionLabel={drawer.logout}
        rightAction={signOut}
      >
        <TypographyLegacy.Caption>{drawer.nextTimeYouHaveToLogIn}</TypographyLegacy.Caption>
      </CustomModal.Horizontal>
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  band: { justifyContent: 'space-evenly', paddingHorizontal: gridUnits(2), backgroundColor: COLORS.PRIMARY[500] },
  /** The tab bar below keeps the phone's bottom edge free. */
  entries: { flexGrow: 1, justifyContent: 'space-between', paddingBottom: gridUnits(4) },
});
