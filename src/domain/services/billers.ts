import type { Pesos } from '../money';
import type { ConnectionType, LengthType, PaymentPeriod } from './vocabulary';

interface Duration {
  days: number;
  hours: number;
  minutes: number;
  workingDays: boolean;
  type: string;
}

/** One thing that a customer can pay: a biller with one of its variants. Amounts are pesos. */
export interface BillerService {
  biller: {
    billerId: number;
    name: string;
    serviceType: number;
    category: string;
    subcategory: string;
    logo: string | null;
    /** A picture that shows where the reference stands on a bill. */
    referenceImage: string | null;
  };
  /** The server may leave out any of its fields. */
  condition: {
    serviceOrProduct: string;
    commission: {
      type: string;
      /** Charged to the customer on top. */
      amount: Pesos;
      amountType: string;
      isOptional: boolean;
      /** What the shop keeper earns: pesos, or a percentage of the variant's amount. */
      shopkeeperCommision: { type: 'FIXED' | 'PERCENT'; amount: number };
    };
    reference: {
      description: string;
      length:
        | { type: typeof LengthType.List; params: number[] }
        | { type: typeof LengthType.Range; params: { min: number; max: number } };
    };
    isReferenceAlphanumeric: boolean;
    acceptsPartialPayments: boolean;
    minimumPaymentAmount: Pesos | null;
    maximumPaymentAmount: Pesos | null;
    acceptsLatePayments: boolean;
    clarificationTime: Duration;
    applicationTime: Duration;
    paymentPeriod: PaymentPeriod;
    coverage: string;
    referenceChange: string;
    /** The reference can be checked before it is paid. */
    verifyReference: boolean;
    canIquireBalance: boolean;
    hasCutOffDate: boolean;
    hasDueDate: boolean;
    connectionType: ConnectionType;
    onServiceSuspended: string;
    onLessPayment: string;
    customerServicePhone: string;
  };
  variant: {
    variantId: number;
    name: string;
    amount: Pesos;
    /** For the receipt. */
    legend: string;
    frontType: number;
    hasVerifierDigit: boolean;
    showHelp: boolean;
    referenceType: string;
  };
}

export interface BillerGroup {
  /** Its name, and the key of its billers. */
  group: string;
  category: string;
  subcategory: string;
  logo: string;
  items: { item: string; biller_ids: number[] }[];
}

export const TOP_UP_SUBCATEGORY_TYPE = { PREPAID: 'prepaid', POSTPAID: 'postpaid' } as const;
export type TOP_UP_SUBCATEGORY_TYPE = (typeof TOP_UP_SUBCATEGORY_TYPE)[keyof typeof TOP_UP_SUBCATEGORY_TYPE];

/** One kind of top-up of a phone company. */
export interface TopUpSubcategory {
  /** Its name, and the key of its billers. */
  subcategory: string;
  image: string;
  type: TOP_UP_SUBCATEGORY_TYPE;
}

/** What stands before the first parenthesis: "AGUAKAN (Cancun)" gives "AGUAKAN ". */
export const parseBillerName = (name?: string) => (name ?? '').split('(')[0]!;

export const parseBillerServiceResponse = (services: BillerService[]): BillerService[] =>
  services.map((service) => ({
    ...service,
    biller: { ...service.biller, name: parseBillerName(service.biller.name) },
  }));
