import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { homeIcons, type IconPair } from '@/assets/home/icons';
import { MarketplaceHeaderWithSearch, SearchHeaderType } from '@/components/marketplace/MarketplaceHeaderWithSearch';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { HomeBuyScreen } from '@/features/home/buy/HomeBuyScreen';
import { HomeMenu } from '@/features/home/menu/HomeMenu';
import { ButtonTabHome } from '@/features/home/tabs/ButtonTabHome';
import { ChargeLimitNotices } from '@/features/home/tabs/ChargeLimitNotices';
import { useHomeTabScreenTabsViewModel } from '@/features/home/tabs/useHomeTabScreenTabsViewModel';
import { ServiceAndChargesNavigator } from '@/features/services/ServiceAndChargesNavigator';
import { ChargeViewInside } from '@/features/terminal/ChargeViewInside';
import type { RestockParams } from '@/navigation/homeParams';
import { HOME_TAB_SCREEN, MarketplaceFlowScreen } from '@/navigation/routes';
import { useIsFocused, useParams, useSafeArea } from '@/ports/accessors';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

const Tab = createBottomTabNavigator();

/** A tab without its button keeps its route: a step still opens it. */
const button = (name: string, icon: IconPair, isShown = true): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: name,
  tabBarItemStyle: !isShown && styles.hidden,
  tabBarButton: ({ ref: _, ...props }) =>
    isShown && (
      <PlatformPressable {...props} style={styles.full}>
        <ButtonTabHome focused={Boolean(props['aria-selected'])} name={name}>
          <Picture source={props['aria-selected'] ? icon.fill : icon.outline} style={styles.icon} />
        </ButtonTabHome>
      </PlatformPressable>
    ),
});

const searchHeader: BottomTabNavigationOptions = {
  headerShown: true,
  header: () => (
    <MarketplaceHeaderWithSearch
      type={SearchHeaderType.HOME}
      showFullSearch
      leftIcon
      basketEnabled
      terminalEnabled={false}
    />
  ),
};

/** Each return to the tabs brings new params; one that names a tab switches to it. */
function FollowTab({ open, children }: { open: (tab: string) => void; children: ReactNode }) {
  const params = useParams(MarketplaceFlowScreen.RESTOCK);
  const follow = useEffectEvent(({ tab }: RestockParams) => tab && open(tab));
  useEffect(() => void follow(params), [params]);
  return children;
}

export function HomeTabScreenNavigator({ navigation }: { navigation: { setParams(params: RestockParams): void } }) {
  const { t } = useTranslation();
  const { tab = HOME_TAB_SCREEN.BUY, paymentMethodSelected } = useParams(MarketplaceFlowScreen.RESTOCK);
  const [firstTab] = useState(tab);
  const { bottom } = useSafeArea();
  const isFocused = useIsFocused();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const tabs = useHomeTabScreenTabsViewModel();

  // The buy tab has been drawn with it by now, and must not see it a second time.
  useEffect(() => {
    if (isFocused && paymentMethodSelected) navigation.setParams({ paymentMethodSelected: undefined });
  }, [isFocused, paymentMethodSelected, navigation]);

  const tabBarStyle = [styles.bar, { height: 80 + bottom, paddingBottom: 4 + bottom }];
  return (
    <View style={styles.full}>
      <Tab.Navigator
        initialRouteName={firstTab}
        // Else Android's back button would lead from the home to the menu.
        backBehavior="initialRoute"
        screenOptions={{ headerShown: false, tabBarStyle }}
        layout={({ navigation: { navigate }, children }) => <FollowTab open={navigate}>{children}</FollowTab>}
      >
        <Tab.Screen
          name={HOME_TAB_SCREEN.MENU}
          getComponent={() => HomeMenu}
          options={button(t.common.menu, homeIcons.menu)}
        />
        <Tab.Screen name={HOME_TAB_SCREEN.BUY} options={{ ...button(t.common.buy, homeIcons.store), ...searchHeader }}>
          {() => <HomeBuyScreen paymentMethodSelected={paymentMethodSelected} />}
        </Tab.Screen>
        <Tab.Screen
          name={HOME_TAB_SCREEN.CHARGE}
          options={{ ...button(t.common.charge, homeIcons.calculator, tabs.shouldShowCharge), ...searchHeader }}
          listeners={{ tabPress: () => sendBrazeEvent(BrazeEventType.TPV_SECTION_CLICKED) }}
        >
          {() => (
            <ChargeViewInside
              chargeLimitsViolation={tabs.chargeLimitsViolation}
              setChargeLimitsViolation={tabs.setChargeLimitsViolation}
              setIsChargeLimitsViolationNotificationVisible={tabs.setIsChargeLimitsViolationNotificationVisible}
            />
          )}
        </Tab.Screen>
        <Tab.Screen
          name={HOME_TAB_SCREEN.SERVICES_AND_CHARGES}
          getComponent={() => ServiceAndChargesNavigator}
          options={{
            ...button(t.common.servicesAndCharges, homeIcons.payment, tabs.shouldShowServiceAndCharge),
            tabBarStyle: tabs.isTabBarEnabled ? tabBarStyle : styles.hidden,
          }}
        />
      </Tab.Navigator>
      <ChargeLimitNotices {...tabs} />
    </View>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  hidden: { display: 'none' },
  bar: { paddingTop: 10, borderTopWidth: 1, borderColor: COLORS.SURFACE[400] },
  icon: { width: 28, height: 28 },
});
