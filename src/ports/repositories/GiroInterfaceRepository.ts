import type {
  GiroMessage,
  GiroOnboardingChange,
  GiroOtpRequest,
  GiroOtpVerification,
  GiroPersonalInformation,
} from '@/domain/financing/giro';

/** The lender Giro. */
export interface GiroInterfaceRepository {
  updateGiroPersonalInformation(change: GiroOnboardingChange): Promise<GiroMessage>;
  /** By the shop's client number. */
  getGiroPersonalInformation(netsuiteId: string): Promise<GiroPersonalInformation>;
  createGiroEnrollment(): Promise<unknown>;
  postGiroOtpRequest(request: GiroOtpRequest): Promise<GiroMessage>;
  postGiroOtpVerify(check: GiroOtpVerification): Promise<GiroMessage>;
}
