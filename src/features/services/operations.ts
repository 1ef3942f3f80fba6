import { useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import type { ServicePaymentRegistration } from '@/domain/services/account';
import type { BankDeposit } from '@/domain/services/deposits';
import type { TransactionHistoryFilter } from '@/domain/services/movements';
import type { ProofOfPayment, ReferenceToVerify, ServicePaymentTransaction } from '@/domain/services/payments';
import { useServicePaymentRepository } from '@/ports/accessors';
import type { ServicePaymentRepository } from '@/ports/repositories/ServicePaymentRepository';
import { named, writesOf, type ReadOptions } from '@/state/operations';

/* No write refreshes a read: each screen reads again what it shows. */

const useRepository = () => useServicePaymentRepository().servicePaymentRepository;

type Answer<Operation extends keyof ServicePaymentRepository> = Awaited<
  ReturnType<ServicePaymentRepository[Operation]>
>;
type Options<Operation extends keyof ServicePaymentRepository> = ReadOptions<Answer<Operation>>;

function useRead<N extends string, T>(
  name: N,
  queryKey: string[],
  read: (repository: ServicePaymentRepository) => Promise<T>,
  options?: ReadOptions<T>,
) {
  const repository = useRepository();
  // eslint-disable-next-line @tanstack/query/exhaustive-deps -- there is one repository
  return named(name, useQuery({ queryKey, queryFn: () => read(repository), ...options }));
}

export const useGetTabsAndCategories = (options?: Options<'fetchTabsAndCategories'>) =>
  useRead('tabsAndCategories', ['fetchTabsAndCategories'], (service) => service.fetchTabsAndCategories(), options);

export const useGetBalance = (options?: Options<'fetchBalance'>) =>
  useRead('servicePaymentBalance', ['fetchBalance'], (service) => service.fetchBalance(), options);

export const useServicePaymentUser = (options?: Options<'getServicePaymentUser'>) =>
  useRead('user', ['user'], (service) => service.getServicePaymentUser(), options);

export const useGetBanks = (options?: Options<'getBanks'>) =>
  useRead('banks', ['fetchBanks'], (service) => service.getBanks(), options);

export const useGetDepositList = (options?: Options<'getDepositList'>) =>
  useRead('deposits', ['fetchDepositList'], (service) => service.getDepositList(), options);

export const useGetBillersByCategory = (subcategory: string, options?: Options<'fetchBillersByCategory'>) =>
  useRead(
    'billers',
    ['fetchBillersByCategory', subcategory],
    (service) => service.fetchBillersByCategory(subcategory),
    options,
  );

export const useGetBillersGroups = (
  { category, subcategory }: { category: string; subcategory: string },
  options?: Options<'fetchBillersGroup'>,
) =>
  useRead(
    'billers',
    ['fetchBillersGroup', category, subcategory],
    (service) => service.fetchBillersGroup(category, subcategory),
    options,
  );

export const useGetBillersByGroup = (group: string, options?: Options<'fetchBillersByGroup'>) =>
  useRead('billers', ['fetchBillersByGroup', group], (service) => service.fetchBillersByGroup(group), options);

export const useFetchTopUpSubCategories = (name: string, options?: Options<'fetchTopUpSubCategories'>) =>
  useRead(
    'subcategories',
    [`top-up-${name}-subcategories`],
    (service) => service.fetchTopUpSubCategories(name),
    options,
  );

export const useFetchTopUpBillers = (name: string, subcategory: string, options?: Options<'fetchTopUpBillers'>) =>
  useRead(
    'billers',
    [`top-up-${name}-${subcategory}-billers`],
    (service) => service.fetchTopUpBillers(name, subcategory),
    options,
  );

const write = writesOf(useRepository);

export const useRegisterUserPayment = write('registerUserPayment', (service, body: ServicePaymentRegistration) =>
  service.registerUserServicePayment(body),
);

export const useVerifyReferenceService = write('verifyReference', (service, body: ReferenceToVerify) =>
  service.verifyReference(body),
);

export const useValidateTopUpReference = write('validateTopUpReference', (service, body: ReferenceToVerify) =>
  service.validateTopUpReference(body).catch((error: unknown) => {
    console.error('The phone number of a top-up could not be checked:', String(error));
    throw error;
  }),
);

export const usePaymentTransaction = write('paymentTransaction', (service, body: ServicePaymentTransaction) =>
  service.paymentTransaction(body),
);

/** The list as it is now: neither one that was read before nor one that is under way. */
export const useReadDeposits = write('readDeposits', (service) => service.getDepositList());

export const useBankDeposit = write('bankDeposit', (service, body: BankDeposit) => service.bankDeposit(body));

export const useShareProofOfPayment = write('shareProofOfPayment', (service, body: ProofOfPayment) =>
  service.shareProofOfPayment(body),
);

/** Nothing is kept, since a search may find thousands: each run asks anew and gives the former one up. */
export function useGetTransactionHistory(filter?: TransactionHistoryFilter) {
  const repository = useRepository();
  const running = useRef<AbortController>(undefined);
  // The cache would look again and again, without a pause, whether a run that nobody hears has ended.
  useEffect(() => () => running.current?.abort(), []);
  const { mutate, variables, data, error, isPending } = useMutation({
    mutationFn: (asked?: TransactionHistoryFilter) => {
      running.current?.abort();
      running.current = new AbortController();
      return repository.getTransactionHistory(asked, running.current.signal);
    },
    gcTime: 0,
  });
  return {
    transactions: data,
    error,
    isLoading: isPending,
    getTransactionHistory: () => mutate(filter),
    /** Asks what the last run asked. */
    retry: () => mutate(variables),
  };
}
