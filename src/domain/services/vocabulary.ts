import { names } from '../names';

export const OnboardingStatus = names('NOT_STARTED', 'PENDING', 'STARTED', 'SUCCESSFUL', 'REJECTED');
export type OnboardingStatus = keyof typeof OnboardingStatus;

export const PaymentOnboardingStatus = names('NOT_STARTED', 'PENDING', 'SUCCESSFUL', 'REJECTED');
export type PaymentOnboardingStatus = keyof typeof PaymentOnboardingStatus;

export const Section = names('TOP_UP', 'UTILITY', 'ENTERTAINMENT_AND_SALES');
export type Section = keyof typeof Section;

export const PaymentCategory = { Services: 'Servicios', AirTime: 'Tiempo Aire' } as const;
export type PaymentCategory = (typeof PaymentCategory)[keyof typeof PaymentCategory];

export const PaymentTransactionState = names('SUCCESSFUL', 'FAILED', 'PENDING');
export type PaymentTransactionState = keyof typeof PaymentTransactionState;

export const ReferenceErrorCode = names('DUZURIRER_BILLER_VERIFICATION_UNAVAILABLE');
export type ReferenceErrorCode = keyof typeof ReferenceErrorCode;

export const ReferenceErrorMessages: Record<ReferenceErrorCode, string> = {
  DUZURIRER_BILLER_VERIFICATION_UNAVAILABLE: 'Servicio no disponible para verificacion',
};

/** How a biller gives the lengths of its references. */
export const LengthType = { List: 'LIST', Range: 'RANGE' } as const;
export type LengthType = (typeof LengthType)[keyof typeof LengthType];

export const PaymentPeriod = names('Bimestral', 'Mensual');
export type PaymentPeriod = keyof typeof PaymentPeriod;

export const ConnectionType = names('Batch', 'Online');
export type ConnectionType = keyof typeof ConnectionType;
