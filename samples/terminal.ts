import type { BusinessRegistration, POSTerminalInformation } from '../src/domain/sales/cardMerchant';
import type { POSTerminalDeviceDetail, POSTerminalHardwareInfo } from '../src/domain/sales/cardTerminal';
import type {
  POSTerminalChargeLimits,
  ProductTransactionRequest,
  ProductTransactionResponse,
  ServiceTransactionFailure,
  ServiceTransactionResponse,
} from '../src/domain/sales/transactions';
import { builder } from './builder';
import { sampleId } from './ids';
import { YESTERDAY } from './instants';
import { FIXTURE_SHOPKEEPER } from './personas';

export const postTerminaChargeLimitsResponse: POSTerminalChargeLimits = { minimum: 2000, maximum: 900000 };

const terminal: POSTerminalInformation = {
  businessId: 4700,
  shopkeeperId: FIXTURE_SHOPKEEPER.id,
  bankAccount: '123456100224466881',
  serialNumber: 'QP0004711',
  model: 'QPOS',
  status: 'PROCESS_TOLVEK',
  registrationStatus: 'REGISTERED',
  country: 'MX',
  salesOrderNumber: 'n/a',
  createdTime: YESTERDAY.getTime(),
  saleDate: YESTERDAY.getTime(),
  registerDate: YESTERDAY.getTime(),
};

export const createBusinessRegisterResponse = builder<BusinessRegistration>(() => ({ ...terminal, _id: 'merchant-0' }));

export const mockPOSTerminalInformationResponse: POSTerminalInformation = {
  ...terminal,
  registrationStatus: 'UNREGISTERED',
};

/* What the card reader tells. */

export const nearbyReaders: POSTerminalDeviceDetail[] = [
  { name: 'Terminal 4711', address: '00:11:22:33:47:11', isBonded: false },
  { name: 'Terminal 0815', address: '00:11:22:33:08:15', isBonded: false },
];

export const readerHardware: POSTerminalHardwareInfo = {
  serialNumber: terminal.serialNumber,
  modelDevice: terminal.model,
  levelBattery: '80%',
  bootLoaderVersion: '1.0',
  firmwareVersion: '2.4',
  hardwareVersion: '1.2',
};

const placeholderText = 'placeholderText';
const cardHolderName = 'APELLIDO/NOMBRE';
const binCard = '666999ffffff6699';
const [auth, folio] = ['234812', '100225111'];

/** An approved sale. */
export const posTransactionDataFixture = {
  approved: true,
  isQPS: true,
  isChipPin: false,
  isCancel: false,
  isReversal: false,
  amount: '10.0',
  ccType: 'DEBITO/AMEXBANK/MasterCard',
  ccMonth: '01',
  ccYear: '25',
  ccNumber: '6699',
  ccName: cardHolderName,
  responseCode: '0C',
  tpOperation: 'VENTA',
  pragaTypeTransaction: 'SELL',
  date: '17/06/2022',
  time: '14:32:27',
  reference: '2022-06-17 14:32:16',
  merchantName: '7428392 0',
  address: 'PLACEHOLDER ADRESS',
  auth,
  folio,
  businessID: String(terminal.businessId),
  company: 'ABARROTES ROSITA',
  transactionID: `${folio} ${auth} 10.0 17/06/2022 7428392 0 ____________________ FIRMA DIGITALIZADA`,
  errorCode: null,
  errorDescription: null,
};

export const cardInformationFromTPVFixture = {
  card: { appIDLabel: 'VISA', binCard, cardExpiration: '25/05', cardHolderName, readingType: 'CHIP' },
};

export const mockPragaResponseStatusTransactionStartingTransaction = {
  status: 'STARTING_TRANSACTION',
  message: placeholderText,
} as const;

export const mockPragaResponseStatusTransactionTransactionSucessful = {
  status: 'TRANSACTION_SUCCESSFUL',
  message: placeholderText,
} as const;

export const mockPragaCancelTransactionApprovedResult = {
  approved: true,
  pragaError: { description: placeholderText, errorID: '1655494347', isError: false },
};

export const mockPragaCancelTransactionErrorResult = mockPragaCancelTransactionApprovedResult;

/* What the phone and the transactions service tell each other of a card sale. */

export const posTerminalTransactionLogBody: ProductTransactionRequest = {
  transactionId: '1655494336',
  transactionType: 'SERVICE_TRANSACTION',
  amountPaidByClient: 0,
  cardInfo: { cardBrand: 'VISA', cardNumbers: binCard, cardType: 'CARD', issuingBank: 'Banco Nogal' },
  errorInfo: { description: 'Favor de verificar su conexión a internet', errorCode: 'PRAGA_E001' },
  pragaAuthId: auth,
  pragaInvoice: folio,
};

export const getTransactionResponseFixture = (): ProductTransactionResponse => ({
  code: 'PRUEBA-100',
  message: '',
  error: false,
});

export const mockPOSTerminalCreateServiceTransactionSuccessfulResponse: ServiceTransactionResponse = {
  amountPaidByClient: 100,
  authId: 'testAuthId',
  transactionStatus: 'REJECTED',
  transactionId: 'testTransactionId',
};

export const mockPOSTerminalCreateServiceTransactionErrorResponseMessage: ServiceTransactionFailure = {
  amountPaidByClient: 500,
  authId: '2KB62F',
  message: "(R9): Couldn't find company",
  pragaAuthId: '853239',
  pragaInvoice: folio,
  transactionStatus: 'CANCELLED',
  transactionId: sampleId(14, 1),
  code: 'TEST',
};

export const mockPOSTerminalCreateServiceTransactionErrorResponse = {
  name: placeholderText,
  message: JSON.stringify(mockPOSTerminalCreateServiceTransactionErrorResponseMessage),
};
