import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { arrowLeftPNG } from '@/assets/illustrations/illustrations';
import { namedLogoPNG } from '@/assets/logo/logo';
import { Touchable } from '@/components/buttons/Touchable';
import { BaseHeader, type BaseHeaderProps } from '@/components/marketplace/BaseHeader';
import { HeaderType, MarketplaceHeader } from '@/components/marketplace/MarketplaceHeader';
import { Picture } from '@/components/pictures/Picture';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation, useSafeArea } from '@/ports/accessors';
import { useSupportChat } from '@/state/useSupportChat';
import { useTranslation } from '@/texts/TranslationProvider';
import { useServicesFlow } from './useServicesFlow';

const plain = {
  colorStatusBar: COLORS.PRIMARY[500],
  searchEnabled: false,
  basketEnabled: false,
  terminalEnabled: false,
};

export const renderServiceAndChargesGoBackHeader = (title: string, settings?: BaseHeaderProps) => (
  <BaseHeader {...plain} leftIcon="arrow-narrow-left" backgroundColor={COLORS.PRIMARY[500]} {...settings}>
    <TypographyLegacy.ParagraphSemiBold role="heading" numberOfLines={1} color={FontColor.WHITE}>
      {title}
    </TypographyLegacy.ParagraphSemiBold>
  </BaseHeader>
);

export const getServicesAndChargesHeader = renderServiceAndChargesGoBackHeader;

/** The marketplace's own would cut a title at half the screen. */
export const titleHeader = (title: string): StackNavigationOptions => ({
  headerShown: true,
  header: ({ navigation }) => getServicesAndChargesHeader(title, { onPressAction: navigation.goBack }),
});

function MovementsHeader() {
  const { t } = useTranslation();
  const flow = useServicesFlow();
  return renderServiceAndChargesGoBackHeader(t.serviceAndChargesMovementsScreen.title, {
    onPressAction: flow.goToPreviousScreen,
    searchEnabled: true,
    onSearchButtonPress: flow.pushToServiceAndChargesSearchTransaction,
  });
}

export const movementsHeader: StackNavigationOptions = { headerShown: true, header: () => <MovementsHeader /> };

function ServicesHeader() {
  const openChat = useSupportChat(RootFlowName.SERVICE_AND_CHARGES);
  return <MarketplaceHeader {...plain} type={HeaderType.SERVICE_AND_CHARGES} onPressAction={openChat} />;
}

export const servicesHeader: StackNavigationOptions = { headerShown: true, header: () => <ServicesHeader /> };

interface OnboardingHeaderProps {
  showGoBackButton?: boolean;
  onBackButtonPress?: () => void;
}

export function ServiceAndChargesOnboardingHeader({ showGoBackButton, onBackButtonPress }: OnboardingHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  return (
    <View style={[styles.ground, { paddingTop: top }]}>
      <View style={styles.bar}>
        <Picture source={namedLogoPNG} contentFit="contain" style={styles.logo} />
        {showGoBackButton && (
          <Touchable aria-label={t.common.return} onPress={() => onBackButtonPress?.()} style={styles.back}>
            <Picture source={arrowLeftPNG} style={styles.arrow} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

function LeavingHeader() {
  const { rootFlow } = useNavigation(RootFlowName.SERVICE_AND_CHARGES);
  return <ServiceAndChargesOnboardingHeader showGoBackButton onBackButtonPress={rootFlow.goToPreviousScreen} />;
}

export const onboardingHeader: StackNavigationOptions = { headerShown: true, header: () => <LeavingHeader /> };

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.PRIMARY[600] },
  bar: { height: 60, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 112, height: gridUnits(4) },
  back: {
    position: 'absolute',
    left: gridUnits(2),
    padding: 6,
    borderRadius: gridUnits(3),
    backgroundColor: COLORS.PRIMARY[500],
  },
  arrow: { width: gridUnits(4), height: gridUnits(4) },
});
