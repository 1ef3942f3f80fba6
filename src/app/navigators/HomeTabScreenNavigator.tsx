import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { TablerIcon, type TablerIconName } from '@/components/tokens/TablerIcon';
import { FontAlignment, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { ServiceAndChargesNavigator } from '@/features/services/ServiceAndChargesNavigator';
import { HOME_TAB_SCREEN, MarketplaceFlowScreen, RootFlowName } from '@/navigation/routes';
import { useIsFocused, useNavigation, useParams, useSafeArea } from '@/ports/accessors';
import { useDeepLinksApp } from '@/state/deepLinks/DeepLinksProvider';
import { useTranslation } from '@/texts/TranslationProvider';

const Tab = createBottomTabNavigator();

const PendingTab = () => <NotBuiltYet flowKey={RootFlowName.MARKETPLACE} />;

const button = (title: string, icon: TablerIconName): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: title,
  tabBarIcon: ({ color }) => <TablerIcon name={icon} color={color} />,
  tabBarLabel: ({ color }) => (
    <TypographyLegacy.CaptionSuperSmall alignment={FontAlignment.CENTER} style={{ color }}>
      {title}
    </TypographyLegacy.CaptionSuperSmall>
  ),
});

/** Links open over the tabs that were shown last: the flows of tabs that a reset has removed lead nowhere. */
function useLinksOverTabs() {
  const flows = useNavigation(RootFlowName.MARKETPLACE);
  const { setNavigator } = useDeepLinksApp();
  const isFocused = useIsFocused();
  const handOver = useEffectEvent(() => setNavigator(flows));
  useEffect(() => {
    if (isFocused) handOver();
  }, [isFocused]);
}

export function HomeTabScreenNavigator() {
  const { t } = useTranslation();
  const { tab = HOME_TAB_SCREEN.BUY } = useParams(MarketplaceFlowScreen.RESTOCK);
  const { bottom } = useSafeArea();
  useLinksOverTabs();

  return (
    <Tab.Navigator
      initialRouteName={tab}
      // Else Android's back button would lead from the home to the menu.
      backBehavior="initialRoute"
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: COLORS.PRIMARY[500],
        tabBarInactiveTintColor: COLORS.SURFACE[600],
        tabBarStyle: { height: gridUnits(9) + bottom },
      }}
    >
      <Tab.Screen name={HOME_TAB_SCREEN.MENU} component={PendingTab} options={button(t.common.menu, 'menu-2')} />
      <Tab.Screen name={HOME_TAB_SCREEN.BUY} component={PendingTab} options={button(t.common.buy, 'building-store')} />
      <Tab.Screen
        name={HOME_TAB_SCREEN.CHARGE}
        component={PendingTab}
        options={button(t.common.charge, 'calculator')}
      />
      <Tab.Screen
        name={HOME_TAB_SCREEN.SERVICES_AND_CHARGES}
        getComponent={() => ServiceAndChargesNavigator}
        options={button(t.common.servicesAndCharges, 'receipt')}
      />
    </Tab.Navigator>
  );
}
