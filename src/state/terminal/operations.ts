import { useQuery } from '@tanstack/react-query';
import type {
  AssociateTPVRequest,
  FiscalDataRequest,
  PaymentFeatures,
  RegisterBusinessRequest,
  ShouldShowBanner,
  TransactionErrorDescriptionRequest,
  UpdateClabeRequest,
} from '@/domain/sales/cardMerchant';
import { useBusinessRepository, useTerminalTolvekRepository } from '@/ports/accessors';
import { named, writesOf, type ReadOptions } from '../operations';

const ofTerminal = writesOf(() => useTerminalTolvekRepository().terminalTolvekRepository);

export const useCheckRegisterMerchant = ofTerminal(
  'checkRegisterMerchant',
  (terminal, shopkeeperId: string) => terminal.checkRegisterMerchant(shopkeeperId),
  ['checkRegisterMerchant'],
);
export const useCheckUserHasTerminal = ofTerminal(
  'checkUserHasTerminal',
  (terminal) => terminal.checkUserHasTerminal(),
  ['checkUserHasTerminal'],
);
export const useFetchPaymentFeatures = ofTerminal(
  'fetchPaymentFeatures',
  (terminal) => terminal.fetchPaymentFeatures(),
  ['paymentFeatures'],
);
export const useRegisterClabeAccount = ofTerminal(
  'registerClabeAccount',
  (terminal) => terminal.registerClabeAccount(),
  ['registerClabeAccount'],
);

export function useGetPaymentFeatures(options?: ReadOptions<PaymentFeatures>) {
  const { terminalTolvekRepository } = useTerminalTolvekRepository();
  return named(
    'fetchPaymentFeatures',
    useQuery({
      queryKey: ['paymentFeatures'],
      queryFn: () => terminalTolvekRepository.fetchPaymentFeatures(),
      ...options,
    }),
  );
}

/** Why a card was declined, in words for the shop keeper. */
export function useFetchTransactionErrorDescription(params: TransactionErrorDescriptionRequest) {
  const { terminalTolvekRepository } = useTerminalTolvekRepository();
  return named(
    'description',
    useQuery({
      queryKey: ['fetchTransactionErrorDescription', params],
      queryFn: () => terminalTolvekRepository.fetchTransactionErrorDescription(params),
      retry: false,
    }),
  );
}

export function useFetchShouldShowBanner(options?: ReadOptions<ShouldShowBanner>) {
  const { terminalTolvekRepository } = useTerminalTolvekRepository();
  return named(
    'shouldShowBanner',
    useQuery({
      queryKey: ['useFetchShouldShowBanner'],
      queryFn: () => terminalTolvekRepository.fetchShouldShowBanner(),
      retry: false,
      ...options,
    }),
  );
}

const ofBusiness = writesOf(() => useBusinessRepository().businessRepository);

export const useRegisterNoticePrivacy = ofBusiness(
  'registerNoticePrivacy',
  (business) => business.registerNoticePrivacy(),
  ['registerNoticePrivacy'],
);
export const useRegisterBusiness = ofBusiness(
  'registerBusiness',
  (business, request: RegisterBusinessRequest) => business.registerBusiness(request),
  ['registerBusiness'],
);
export const useUpdateClabeAccount = ofBusiness(
  'updateClabeAccount',
  (business, request: UpdateClabeRequest) => business.updateClabeAccount(request),
  ['updateClabeAccount'],
);
export const useRegisterFiscalData = ofBusiness(
  'registerFiscalData',
  (business, request: FiscalDataRequest) => business.registerFiscalData(request),
  ['registerFiscalData'],
);
export const useRegisterTPVBusiness = ofBusiness(
  'registerTPV',
  (business, request: AssociateTPVRequest) => business.registerTPV(request),
  ['registerTPV'],
);

export function useFetchPOSTerminalInformation() {
  const { businessRepository } = useBusinessRepository();
  return named(
    'tpvInfo',
    useQuery({
      queryKey: ['fetchPOSTerminalInformation'],
      queryFn: () => businessRepository.fetchPOSTerminalInformation(),
    }),
  );
}
