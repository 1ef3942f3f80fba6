import { createContext, useContext, useEffect, useReducer, useState, type ReactNode } from 'react';
import { decodeDeepLinkURL, type DeepLink } from '@/domain/deepLinks';
import { lookUpTerms } from '@/domain/financing/vocabulary';
import { RootFlowName } from '@/navigation/routes';
import { useAuth, useDeepLinking, useProductsRepository } from '@/ports/accessors';
import { useMarketplaceCategories } from '../catalogue';
import { useHandleGlobalError } from '../errorBus';
import { useSessionEnd } from '../holders/createHolder';
import { useFreshState } from '../hooks/useFreshState';
import { useFetchTermsAndPolitics, useShopkeeperRoleDependantFeatures } from '../remoteConfiguration';
import { useRole } from '../role';
import { useGetServicePaymentFlow } from '../servicePayment';
import { canFollow, followLink, type LinkData, type LinkFlows } from './followLink';

interface DeepLinks {
  navigator: LinkFlows | null;
  /** Follows an address from inside the application, as soon as that is possible. */
  handleInternalURL(url?: string | null): void;
  setNavigator(flows: LinkFlows): void;
}

const DeepLinksContext = createContext<DeepLinks>({
  navigator: null,
  handleInternalURL: () => undefined,
  setNavigator: () => undefined,
});

export const useDeepLinksApp = () => useContext(DeepLinksContext);

const CountHoldContext = createContext<(change: 1 | -1) => void>(() => undefined);

export const AreLinksHeldContext = createContext(false);

/** Whether a screen is open that nothing may close but the person: it tells what has become of money. */
export const useAreLinksHeld = () => useContext(AreLinksHeldContext);

/** Links wait until the caller is gone: following one closes whatever lies over the home, without asking it. */
export function useHoldLinks() {
  const countHold = useContext(CountHoldContext);
  useEffect(() => {
    countHold(1);
    return () => countHold(-1);
  }, [countHold]);
}

/** What links need to know, read together with the screens. Nothing is read without a session. */
function useLinkData(): LinkData {
  const screen = RootFlowName.HOME;
  const { role } = useRole();
  const enabled = Boolean(role);
  const { categories, isLoading: isLoadingCategories } = useMarketplaceCategories(undefined, { enabled });
  const { servicePaymentFlow, isLoading: isLoadingServiceAccount } = useGetServicePaymentFlow({ enabled });
  const features = useShopkeeperRoleDependantFeatures(screen);
  const { creditStatus, menuOptions, shopkeeperHasApprovedCredits } = features;
  const lendersTerms = creditStatus?.preAuthorized && lookUpTerms[creditStatus.preAuthorized];
  const terms = useFetchTermsAndPolitics(lendersTerms || lookUpTerms.PROPAGA, { enabled: Boolean(lendersTerms) });

  /** Undefined until the read has answered, null when it gave nothing. */
  const after = <T,>(isLoading: boolean, data: T | undefined) => (enabled && !isLoading ? (data ?? null) : undefined);

  return {
    categories: after(isLoadingCategories, categories),
    menuOptions: after(features.isLoadingMenuOptions, menuOptions),
    creditStatus,
    hasApprovedCredits: shopkeeperHasApprovedCredits,
    isServiceAccountReady: after(isLoadingServiceAccount, servicePaymentFlow?.onboardingCompleted),
    termsAndConditions: after(terms.isLoading, terms.data),
  };
}

/** Keeps the last link until it can be followed, then forgets it. */
export function DeepLinksProvider({
  children,
  initialValues,
}: {
  children: ReactNode;
  initialValues?: { navigator?: LinkFlows };
}) {
  const { auth } = useAuth();
  const { productsRepository } = useProductsRepository();
  const { deepLinking } = useDeepLinking();
  const { handleGlobalError } = useHandleGlobalError();
  const [navigator, setNavigator] = useState<LinkFlows | null>(initialValues?.navigator ?? null);
  const [pending, setPending, newestPending] = useFreshState<DeepLink | undefined>(undefined);
  const [holds, countHold] = useReducer((count: number, change: number) => count + change, 0);
  const data = useLinkData();

  useSessionEnd(() => {
    setNavigator(null);
    setPending(undefined);
  });

  useEffect(() => {
    const link = newestPending();
    if (!link || !navigator || holds > 0 || !canFollow(link, data)) return;
    setPending(undefined);
    const report = (error: unknown) => handleGlobalError({ error, screen: RootFlowName.MARKETPLACE });
    void followLink(link, navigator, data, { auth, productsRepository, report });
  }, [navigator, pending, newestPending, setPending, holds, data, auth, productsRepository, handleGlobalError]);

  // Begins with the first home, and outlasts a sign-out.
  const [isListening, setIsListening] = useState(false);
  if (!isListening && navigator && data.categories?.length) setIsListening(true);
  useEffect(() => {
    if (!isListening) return undefined;
    deepLinking.setOnForegroundLinkHandler((type, params) => setPending({ type, params }));
    return deepLinking.setOnShutdownOrBackgroundLinkHandler((type, params) => setPending({ type, params }));
  }, [deepLinking, isListening, setPending]);

  function handleInternalURL(url?: string | null) {
    if (!url) return console.warn('handleInternalURL called with an undefined or null URL.');
    try {
      setPending(decodeDeepLinkURL(url));
    } catch (error) {
      console.error('Error processing the internal URL in handleInternalURL:', error);
    }
  }

  return (
    <DeepLinksContext value={{ navigator, setNavigator, handleInternalURL }}>
      <CountHoldContext value={countHold}>
        <AreLinksHeldContext value={holds > 0}>{children}</AreLinksHeldContext>
      </CountHoldContext>
    </DeepLinksContext>
  );
}
