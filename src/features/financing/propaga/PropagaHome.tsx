import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { propagaAPicture, propagaBPicture } from '@/assets/financing/pictures';
import { Picture } from '@/components/pictures/Picture';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarOnFocus } from '@/components/statusBar/useStatusBarOnFocus';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FONT_ALIGNMENT, Typography } from '@/components/typography/Typography';
import type { AssignedSegmentation } from '@/domain/financing/vocabulary';
import { formatPrice } from '@/domain/money';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { lookUpScreen } from '@/navigation/financingFlows';
import { FinancesPropagaFlowScreen as Route } from '@/navigation/routes';
import { useAnalytics, useKeyboard, useParams } from '@/ports/accessors';
import type { ExternalBottomSheetHandle } from '@/ports/components';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';
import { FooterPropaga } from './FooterPropaga';
import { PropagaInformationModal } from './PropagaInformationModal';
import { lookUpEvent, usePropagaPage } from './tracking';

const groups = {
  A: {
    picture: propagaAPicture,
    applyEvent: EventType.CLICK_PROPAGA_CONTINUE_PERSONAL_DATA_A,
    lenderEvent: EventType.CLICK_PROPAGA_CONTINUE_LENDER_INFO_A,
  },
  B: {
    picture: propagaBPicture,
    applyEvent: EventType.CLICK_PROPAGA_CONTINUE_PERSONAL_DATA_B,
    lenderEvent: EventType.CLICK_PROPAGA_CONTINUE_LENDER_INFO_B,
  },
};

const centredWhite = { color: 'WHITE', alignment: FONT_ALIGNMENT.CENTER } as const;

export const PropagaHomeA = () => <Welcome group="A" />;

/** This group is told its credit limit. */
export function PropagaHomeB() {
  const { home, processing } = useTranslation().t.finances;
  const { propagaCreditData } = useParams(Route.HOME_B);
  return (
    <Welcome group="B">
      <View style={styles.limit}>
        <Typography.Caption {...centredWhite}>{processing.subtitle.APPROVED}</Typography.Caption>
        <Typography.H1 role="heading" {...centredWhite}>
          {home.creditNumber(formatPrice(Number(propagaCreditData?.creditLimit) || 0))}
        </Typography.H1>
      </View>
    </Welcome>
  );
}

/** The children lie over the illustration. */
function Welcome({ group, children }: { group: AssignedSegmentation; children?: ReactNode }) {
  const { t } = useTranslation();
  const { picture, applyEvent, lenderEvent } = groups[group];
  const { propagaCreditData, termsAndConditions } = useParams(lookUpScreen[group]);
  const { currentFlow, recordClick } = usePropagaPage(lookUpScreen[group]);
  const { analytics } = useAnalytics();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { keyboard } = useKeyboard();
  const sheet = useRef<ExternalBottomSheetHandle>(null);
  useStatusBarOnFocus(StatusBarStyle.LIGHT_CONTENT, COLORS.PRIMARY[600]);

  function apply() {
    void sendBrazeEvent(BrazeEventType.BNPL_ONBOARDING_WELCOME);
    recordClick(applyEvent);
    currentFlow.pushToApplicantForm(propagaCreditData ?? {});
  }

  function tellOfLender() {
    keyboard.dismiss();
    sheet.current?.present();
    if (group === 'B') void analytics.setCurrentScreen(Route.LENDER_INFO);
    recordClick(lenderEvent);
  }

  return (
    <View style={styles.page}>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
        <View style={styles.illustration}>
          <Picture source={picture} style={StyleSheet.absoluteFill} />
          <Typography.H1 role="heading" {...centredWhite} style={styles.slogan}>
            {t.myCredit.propaga.noOrdersPlaced.buyNowPayLater}
          </Typography.H1>
          {children}
        </View>
        <Typography.Paragraph {...centredWhite} style={styles.details}>
          {t.finances.propagaInformation.propagaDetails}
        </Typography.Paragraph>
      </ScrollView>
      <FooterPropaga
        onPressPrimary={apply}
        onPressMoreInformation={tellOfLender}
        TermsAndConditions={termsAndConditions?.url}
      />
      <PropagaInformationModal
        refBottomSheet={sheet}
        handleModal={() => sheet.current?.forceClose()}
        onPressPrimary={() => void analytics.logEvent(lookUpEvent[group])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.PRIMARY[600] },
  illustration: { width: '100%', aspectRatio: 360 / 450 },
  slogan: { marginTop: gridUnits(2) },
  limit: { position: 'absolute', bottom: '21.5%', width: '100%' },
  details: { paddingHorizontal: gridUnits(3), paddingBottom: gridUnits(2) },
});
