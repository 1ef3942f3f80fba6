import type { ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';
import { terminalOnPicture, terminalWithCardPicture, terminalWithPinPicture } from '@/assets/terminal/pictures';
import { SafeAreaScreen } from '@/components/layout/SafeAreaScreen';
import { Picture } from '@/components/pictures/Picture';
import { StatusBarStyle } from '@/components/statusBar/StatusBarProvider';
import { useStatusBarStyle } from '@/components/statusBar/useStatusBarStyle';
import { COLORS } from '@/components/tokens/colors';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontAlignment, FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { TransactionStatus } from '@/domain/sales/vocabulary';
import { PaymentCardFlowScreen, RootFlowName } from '@/navigation/routes';
import { useClock, useNavigation, useParams, useSliderComponent } from '@/ports/accessors';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useSetScreenAnalytics } from '@/state/tracking';
import { useTranslation } from '@/texts/TranslationProvider';

/** Pesos. No reader takes part and no money moves: the amount alone decides the result. */
const FAILING_AMOUNT = 999;

interface SlideProps {
  key: string;
  title: string;
  text: string;
  picture: ImageProps['source'];
}

const Slide = ({ title, text, picture }: SlideProps) => (
  <SafeAreaScreen withTopOffset style={styles.slide}>
    <Picture source={picture} contentFit="contain" style={styles.picture} />
    <TypographyLegacy.H1 role="heading" alignment={FontAlignment.CENTER}>
      {title}
    </TypographyLegacy.H1>
    <TypographyLegacy.Paragraph color={FontColor.MEDIUM} alignment={FontAlignment.CENTER}>
      {text}
    </TypographyLegacy.Paragraph>
  </SafeAreaScreen>
);

export function CardInstructions() {
  const texts = useTranslation().t.cardInstructions;
  const { billerName, amount, amountWithCommission } = useParams(PaymentCardFlowScreen.CARD_INSTRUCTIONS);
  const { rootFlow } = useNavigation(RootFlowName.PAYMENT_CARD);
  const { WalkthroughSlider } = useSliderComponent();
  const { clock } = useClock();
  const { leave } = useLeaving();
  useStatusBarStyle(StatusBarStyle.DARK_CONTENT);
  useSetScreenAnalytics(PaymentCardFlowScreen.CARD_INSTRUCTIONS);

  const slides: SlideProps[] = [
    { key: 'one', title: texts.firstTitle, text: texts.firstInstruction, picture: terminalWithCardPicture },
    { key: 'two', title: texts.secondTitle, text: texts.secondInstruction, picture: terminalWithPinPicture },
    { key: 'three', title: texts.thirdTitle, text: texts.thirdInstruction, picture: terminalOnPicture },
  ];

  async function arriveAt(index: number) {
    if (index !== slides.length - 1) return;
    await clock.sleep(2000);
    const status = amount === FAILING_AMOUNT ? TransactionStatus.FAILED : TransactionStatus.SUCCEEDED;
    leave(() => rootFlow.resetToPaymentResult({ status, billerName, amount, amountWithCommission, transactionId: '' }));
  }

  return (
    <SafeAreaScreen withoutBottomOffset={false}>
      <WalkthroughSlider
        data={slides}
        renderItem={Slide}
        showNextButton={false}
        showDoneButton={false}
        dotStyle={styles.dot}
        activeDotStyle={styles.activeDot}
        onChangeSlide={(index) => void arriveAt(index)}
      />
    </SafeAreaScreen>
  );
}

const styles = StyleSheet.create({
  slide: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: gridUnits(1),
    paddingHorizontal: gridUnits(2),
    paddingBottom: gridUnits(8),
  },
  picture: { width: gridUnits(25), height: gridUnits(25), marginBottom: gridUnits(3) },
  dot: { backgroundColor: COLORS.PRIMARY[200] },
  activeDot: { backgroundColor: COLORS.PRIMARY[500] },
});
