import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { CreditBanner } from '@/components/financing/CreditBanner';
import { gridUnits } from '@/components/tokens/gridUnits';
import type { TermsDocument } from '@/domain/configuration/marketplace';
import type { CreditStatus } from '@/domain/financing/creditStatus';
import { RequestCreditType } from '@/domain/financing/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { welcomePageOf } from '@/navigation/financingFlows';
import { FinancesGiroFlowScreen, RootFlowName } from '@/navigation/routes';
import { useComponentCarousel, useNavigation } from '@/ports/accessors';
import { useUserLocationId } from '@/state/session';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { BANNER_INTERVAL } from './BannersCarousel';
import { SCREEN_WIDTH } from './screenWidth';

const WIDTH = SCREEN_WIDTH - gridUnits(4);

interface FinancesBannersCarouselProps {
  creditStatus: CreditStatus;
  termsAndConditions?: TermsDocument;
}

/** The offer of the lender that has authorised the shop. */
export function FinancesBannersCarousel({ creditStatus, termsAndConditions }: FinancesBannersCarouselProps) {
  const { ComponentCarousel } = useComponentCarousel();
  const { rootFlow } = useNavigation(RootFlowName.FINANCES_PROPAGA);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { userLocationId } = useUserLocationId();
  const { preAuthorized, propagaCreditData } = creditStatus;

  const sendWithLocation = (event: string) => void sendAnalyticsEvent(event, { location_id: userLocationId });
  const recordView = useEffectEvent(() => sendWithLocation(EventType.VIEW_BANNER_PROPAGA_HOME));
  useEffect(() => {
    if (propagaCreditData) recordView();
  }, [propagaCreditData]);

  const open = (lender: RequestCreditType) => {
    if (lender === RequestCreditType.GIRO) {
      rootFlow.pushToFinancesGiro({ screen: FinancesGiroFlowScreen.HOME, creditStatus });
      return;
    }
    rootFlow.pushToFinancesPropaga(welcomePageOf(creditStatus), { propagaCreditData, termsAndConditions });
    sendBrazeEvent(BrazeEventType.BNPL_ONBOARDING_START);
    void sendAnalyticsEvent(EventType.START_CREDIT_ONBOARDING);
    sendWithLocation(EventType.CLICK_BANNER_PROPAGA_HOME);
  };

  return (
    <ComponentCarousel
      data={preAuthorized ? [preAuthorized] : []}
      keyExtractor={(lender, index) => `${lender}-${index}`}
      renderItem={({ item: lender }) => (
        <View style={{ width: WIDTH }}>
          <CreditBanner lender={lender} onPress={() => open(lender)} />
        </View>
      )}
      itemWidth={WIDTH}
      autoPlayInterval={BANNER_INTERVAL}
      inactiveScale={0.95}
      showIndexSlider
      sliderWithBarsStyle
      sliderPosition="out"
    />
  );
}
