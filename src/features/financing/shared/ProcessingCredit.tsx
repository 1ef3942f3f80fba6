/*
 * Shows the result of a credit application, with picture, words and main button looked up by
 * `state`. Mounting it also records the result for tracking and drops the cached credit standing;
 * both happen in hooks that run before the check for visibility. The ways out through the built-in
 * handlers start a fresh load of the standing and then reset the navigation. Words fills the
 * middle unless the caller brings its own content, and takes the approved amount from the route's
 * parameters.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { confetti } from '@/assets/financing/confetti';
import { resultPictures } from '@/assets/financing/pictures';
import { Button } from '@/components/buttons/Button';
import { FinancesResponseLayout } from '@/components/financing/FinancesResponseLayout';
import { ProcessingDump } from '@/components/financing/ProcessingDump';
import { styles as resultStyles } from '@/components/financing/ServiceStatusDump';
import { Scrim } from '@/components/modals/Scrim';
import { LEAVING, useIsDrawn } from '@/components/modals/useIsDrawn';
import { Picture } from '@/components/pictures/Picture';
import { useStatusBarContext } from '@/components/statusBar/StatusBarProvider';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import type { ProcessingFinances } from '@/domain/financing/vocabulary';
import { formatPrice } from '@/domain/money';
import { EventType } from '@/domain/tracking/analytics';
import { BrazeEventType } from '@/domain/tracking/engagement';
import { FinancesPropagaFlowScreen as Route, RootFlowName } from '@/navigation/routes';
import { useAnalytics, useAnimationComponent, useNavigation, useParams } from '@/ports/accessors';
import { forgetCreditStanding, useCheckCreditStatus } from '@/state/financing';
import { useOnce } from '@/state/hooks/useOnce';
import { useUserLocationId } from '@/state/session';
import { useSendBrazeEvent } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

export interface ProcessingCreditProps {
  visible?: boolean;
  /**
   * The key into the titles, subtitles, button texts and pictures, so a new state needs an entry
   * in each of those tables.
   */
  state: ProcessingFinances;
  /** Of the main button, in every state but APPROVED. Without it the button leads home. */
  onPress?: () => void;
  /**
   * Replaces the text that the table holds for the state.
   */
  buttonText?: string;
  /** Adds a second button. */
  onSubPress?: () => void;
  /**
   * Read only when `onSubPress` is given.
   */
  buttonSubText?: string;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  /** Sent when the page shows, unless its route names one. */
  analyticsEvent?: string;
  /** In place of title and subtitle. */
  children?: ReactNode;
}

/** How an application ended, over the whole screen. */
export function ProcessingCredit({
  visible = false,
  state,
  onPress,
  buttonText,
  onSubPress,
  buttonSubText = '',
  style,
  analyticsEvent,
  children,
}: ProcessingCreditProps) {
  const { title, button } = useTranslation().t.finances.processing;
  const { Animation } = useAnimationComponent();
  const { rootFlow } = useNavigation(RootFlowName.FINANCES_PROPAGA);
  const { analytics } = useAnalytics();
  const { userLocationId } = useUserLocationId();
  // Not on mount: `forgetCreditStanding` below has every reader load it, this one too.
  const { refetch } = useCheckCreditStatus({ refetchOnMount: false });
  const queryClient = useQueryClient();

  // Stands above the early return below, so it also runs while nothing is drawn.
  useRecordResult(analyticsEvent);
  // What was cached before the application ended may no longer hold. Once is enough: repeating it
  // on later renders would make the readers load again and again.
  useOnce(() => forgetCreditStanding(queryClient));

  // Must stay below the hooks of this component: React needs the same hooks in the same order on
  // each render, also when the result is hidden.
  if (!useIsDrawn(visible)) return null;

  const isApproved = state === 'APPROVED';
  // The refetch is started but not awaited, so the way to the marketplace does not hang on the
  // network.
  function goShopping() {
    void analytics.logEvent(EventType.CLICK_PROPAGA_GO_SHOPPING, { location_id: userLocationId });
    void refetch();
    rootFlow.resetToMarketplace();
  }
  // Refreshes the standing as `goShopping` does, but logs no click.
  function goHome() {
    void refetch();
    rootFlow.resetToHome();
  }

  // The scrim's label stays the state's title even when `children` replace the visible words. Null
  // or undefined `children` bring Words back.
  return (
    <Scrim isVisible={visible} duration={LEAVING} label={title[state]} style={undefined}>
      <FinancesResponseLayout variant="TOLVEK_PROPAGA" style={style} scrollContent>
        {isApproved && (
          <View style={styles.confetti}>
            <Animation source={confetti} loop={false} style={styles.full} />
          </View>
        )}
        <View style={resultStyles.container}>
          <Picture source={resultPictures[state]} contentFit="contain" style={resultStyles.illustration} />
          <View style={styles.words}>{children ?? <Words state={state} />}</View>
          <Button.Primary title={buttonText ?? button[state]} onPress={isApproved ? goShopping : (onPress ?? goHome)} />
          {onSubPress && <Button.Tertiary title={buttonSubText} onPress={onSubPress} style={styles.second} />}
          {state === 'CREATING_ORDER' && <ProcessingDump />}
        </View>
      </FinancesResponseLayout>
    </Scrim>
  );
}

/**
 * Separate from the parent so that the route's amount is read only where the standard words are
 * shown.
 */
function Words({ state }: { state: ProcessingFinances }) {
  const { title, subtitle } = useTranslation().t.finances.processing;
  // Arrives as text and is parsed below: "1500.50" gives 1500.5, while a text that does not start
  // with a number gives NaN, which `|| 0` turns into 0. Thousands separators must be absent, since
  // "1,500" would parse as 1.
  const { creditLimitAvailable = '0' } = useParams(Route.APPROVED);
  // Shared by both branches: inside the tinted box with the amount when approved, on its own
  // otherwise.
  const caption = (
    <TypographyLegacy.Caption alignment={FontAlignment.CENTER}>{subtitle[state]}</TypographyLegacy.Caption>
  );
  return (
    <>
      <TypographyLegacy.H2 role="heading" alignment={FontAlignment.CENTER}>
        {title[state]}
      </TypographyLegacy.H2>
      {state === 'APPROVED' ? (
        <View style={styles.amount}>
          {caption}
          <TypographyLegacy.H1 color={FontColor.PRIMARY600} alignment={FontAlignment.CENTER}>
            {formatPrice(parseFloat(creditLimitAvailable) || 0)}
          </TypographyLegacy.H1>
        </View>
      ) : (
        caption
      )}
    </>
  );
}

/**
 * Records the result and colours the status bar. The route's event is compared with two known
 * values first; the caller's own event has its turn when neither fits.
 */
function useRecordResult(ownEvent?: string) {
  const { analyticsEvent: routeEvent } = useParams(Route.APPROVED);
  const { analytics } = useAnalytics();
  const { sendBrazeEvent } = useSendBrazeEvent();
  const { setColor } = useStatusBarContext();

  // An effect event reads the newest route event and trackers without making them dependencies, so
  // a new analytics object does not record the result a second time.
  const record = useEffectEvent((event?: string) => {
    setColor(COLORS.PRIMARY[600]);
    // This case and the next record a screen view in place of the caller's event; with
    // PROPAGA_AGE_RESTRICTED in the route, `ownEvent` is not sent.
    if (routeEvent === EventType.PROPAGA_AGE_RESTRICTED) {
      void analytics.setCurrentScreen(Route.AGE_REFUSED);
    } else if (routeEvent === EventType.PROPAGA_CONGRATS) {
      // Of the three cases, this one alone also tells Braze.
      void sendBrazeEvent(BrazeEventType.BNPL_ONBOARDING_CONGRATS);
      void analytics.setCurrentScreen(Route.APPROVED);
    } else if (event) {
      void analytics.logEvent(event);
    }
  });
  // Runs on mount and again when `ownEvent` changes, so a caller that stays mounted can pass the
  // event later. `record` returns nothing, which leaves React without a cleanup to call.
  useEffect(() => record(ownEvent), [ownEvent]);
}

/**
 * `confetti` covers its parent but lets touches through to the button. Its scale of 1.3 spreads it
 * past the edges: a width of 300 is drawn as 390, 45 more on either side. `words` grows, which
 * pushes the buttons to the lower end.
 */
const styles = StyleSheet.create({
  confetti: { position: 'absolute', inset: 0, pointerEvents: 'none', transform: [{ scale: 1.3 }] },
  full: { width: '100%', height: '100%' },
  words: { flexGrow: 1, justifyContent: 'center', gap: gridUnits(2), paddingBottom: gridUnits(2) },
  amount: { paddingVertical: gridUnits(1.5), borderRadius: gridUnits(2), backgroundColor: COLORS.PRIMARY[100] },
  second: { marginTop: gridUnits(1) },
});
