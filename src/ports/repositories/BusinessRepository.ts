import type {
  AssociateTPVRequest,
  BusinessRegistration,
  FiscalDataRequest,
  POSTerminalInformation,
  RegisterBusinessRequest,
  UpdateClabeRequest,
} from '@/domain/sales/cardMerchant';

/** The shop as a card merchant. A refusal that has no domain error rejects with a `BusinessFailure`. */
export interface BusinessRepository {
  registerNoticePrivacy(): Promise<unknown>;
  updateClabeAccount(request: UpdateClabeRequest): Promise<unknown>;
  registerFiscalData(request: FiscalDataRequest): Promise<unknown>;
  registerBusiness(request: RegisterBusinessRequest): Promise<BusinessRegistration>;
  /** Joins a paired card reader to the merchant. */
  registerTPV(request: AssociateTPVRequest): Promise<unknown>;
  fetchPOSTerminalInformation(): Promise<POSTerminalInformation>;
}
