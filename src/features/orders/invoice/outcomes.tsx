/*
 * The two ends of an invoice request. The failure screen offers another try or a way out, the
 * success screen a single button. Where cancelling and finishing lead is decided by the caller
 * through onCancel and onFinish.
 */
import { brokenLink3DPng, check3DPng } from '@/assets/illustrations/illustrations';
import { ActionPair } from '@/components/buttons/ActionPair';
import { Button } from '@/components/buttons/Button';
import { StatusScreen } from '@/components/screens/StatusScreen';
import { useBackLeadsTo } from '@/components/screens/useBackLeadsTo';
import { gridUnits } from '@/components/tokens/gridUnits';
import { FontColor, TypographyLegacy } from '@/components/typography/TypographyLegacy';
import { RootFlowName } from '@/navigation/routes';
import { useNavigation } from '@/ports/accessors';
import { useIsBillingRequestedContext } from '@/state/holders/isBillingRequested';
import { useLeaving } from '@/state/hooks/useLeaving';
import { useOnce } from '@/state/hooks/useOnce';
import { useTranslation } from '@/texts/TranslationProvider';

/**
 * Trying again is just a step back: the loading screen below sends its request whenever it gains
 * focus, so nothing has to be passed to it from here.
 */
export function BillingError({ onCancel }: { onCancel: () => void }) {
  const texts = useTranslation().t.basketCheckout.shoppingBasket.billing.billingError;
  const { currentFlow } = useNavigation(RootFlowName.BILLING);
  const { leave } = useLeaving();
  return (
    <StatusScreen picture={brokenLink3DPng} size={gridUnits(20)} title={texts.title} text={texts.contextBilling}>
      <ActionPair
        title={texts.buttonTryAgain}
        onPress={() => leave(() => currentFlow.goToPreviousScreen())}
        onCancel={() => leave(onCancel)}
      />
    </StatusScreen>
  );
}

export function BillingSuccess({ onFinish }: { onFinish: () => void }) {
  const texts = useTranslation().t.basketCheckout.shoppingBasket.billing.billingSuccess;
  // A function from shared state, not the billing data.
  const { request } = useIsBillingRequestedContext();
  // The screen below would send the request again.
  const finish = useBackLeadsTo(onFinish);
  // Handed over uncalled: calling it in the body would run it again on each render.
  useOnce(request);
  // JSX drops line breaks between elements, so the blanks around the coloured words have to be
  // written out.
  const sentence = (
    <>
      {texts.contextBilling}{' '}
      <TypographyLegacy.Paragraph color={FontColor.PRIMARY}>{texts.afterDelivery}</TypographyLegacy.Paragraph>{' '}
      {texts.yourPreducts}
    </>
  );
  // The button uses the same finish that was registered for going back, so both ways out end at
  // the same place.
  return (
    <StatusScreen picture={check3DPng} size={gridUnits(20)} title={texts.title} text={sentence}>
      <Button.Primary title={texts.buttonUnderstand} onPress={finish} />
    </StatusScreen>
  );
}
