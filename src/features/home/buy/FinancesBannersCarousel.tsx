import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { giroBannerPNG, propagaBannerPNG } from '@/assets/home/pictures';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FONT_COLOR, Typography } from '@/components/typography/Typography';
import type { TermsDocument } from '@/domain/configuration/marketplace';
import type { CreditStatus } from '@/domain/financing/creditStatus';
import { RequestCreditType } from '@/domain/financing/vocabulary';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { lookUpScreen } from '@/navigation/financingFlows';
import { FinancesGiroFlowScreen, FinancesPropagaFlowScreen, RootFlowName } from '@/navigation/routes';
import { useComponentCarousel, useNavigation } from '@/ports/accessors';
import { useUserLocationId } from '@/state/session';
import { useSendAnalyticsEvent, useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { BANNER_INTERVAL } from './BannersCarousel';
import { SCREEN_WIDTH } from './screenWidth';

const WIDTH = SCREEN_WIDTH - gridUnits(4);
const pictures = { PROPAGA: propagaBannerPNG, GIRO: giroBannerPNG };

interface FinancesBannersCarouselProps {
  creditStatus: CreditStatus;
  termsAndConditions?: TermsDocument;
}

/** The offer of the lender that has authorised the shop. */
export function FinancesBannersCarousel({ creditStatus, termsAndConditions }: FinancesBannersCarouselProps) {
  const { t } = useTranslation();
  const { ComponentCarousel } = useComponentCarousel();
  const { rootFlow } = useNavigation(RootFlowName.FINANCES_PROPAGA);
  const { sendAnalyticsEvent } = useSendAnalyticsEvent();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { userLocationId } = useUserLocationId();
  const { preAuthorized, propagaCreditData, userSegmentation } = creditStatus;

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
    const segment = userSegmentation?.assignedSegmentation;
    const welcomePage = (segment && lookUpScreen[segment]) || FinancesPropagaFlowScreen.HOME_B;
    rootFlow.pushToFinancesPropaga(welcomePage, { propagaCreditData, termsAndConditions });
    sendBrazeEvent(BrazeEventType.BNPL_ONBOARDING_START);
    void sendAnalyticsEvent(EventType.START_CREDIT_ONBOARDING);
    sendWithLocation(EventType.CLICK_BANNER_PROPAGA_HOME);
  };

  return (
    <ComponentCarousel
      data={preAuthorized ? [preAuthorized] : []}
      keyExtractor={(lender, index) => `${lender}-${index}`}
      renderItem={({ item: lender }) => {
        const { title, text } = t.home.creditBanners[lender];
        return (
          <Touchable aria-label={title} onPress={() => open(lender)} style={styles.banner}>
            <Picture source={pictures[lender]} contentFit="contain" style={StyleSheet.absoluteFill} />
            <Typography.CaptionSemiBold color={FONT_COLOR.WHITE} style={styles.words}>
              {title}
            </Typography.CaptionSemiBold>
            <Typography.CaptionSmall color={FONT_COLOR.WHITE} style={styles.words}>
              {text}
            </Typography.CaptionSmall>
          </Touchable>
        );
      }}
      itemWidth={WIDTH}
      autoPlayInterval={BANNER_INTERVAL}
      inactiveScale={0.95}
      showIndexSlider
      sliderWithBarsStyle
      sliderPosition="out"
    />
  );
}

const styles = StyleSheet.create({
  banner: { width: WIDTH, height: (WIDTH * 76) / 328, justifyContent: 'center' },
  words: { marginLeft: gridUnits(2), maxWidth: WIDTH * 0.66 },
});
