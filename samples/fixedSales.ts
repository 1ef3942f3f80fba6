import type {
  ClientIdentifier,
  TransactionDetailResponse,
  TransactionListItem,
} from '../src/domain/sales/transactions';
import { TELCEL_PAYMENT } from './billers';
import { sampleId } from './ids';
import { FIXTURE_SHOPKEEPER, FIXTURE_USER } from './personas';
import { FIXTURE_PLACE_MONTERREY } from './places';

/* The sales of the component catalogue. Their amounts do not add up, so the local back end has not got them. */

const createdAt = '2022-06-21T12:07:56.194Z';
const idOf = (letter: string) => `e0df70d4-09f1-4eb5-96b0-ffc037a73d9${letter}`;
const phone = (): ClientIdentifier => ({ value: TELCEL_PAYMENT.parsedClientIdentifier, type: 'PHONE_NUMBER' });

const service = () =>
  ({ transactionType: 'SERVICE_TRANSACTION', total: 280, clientIdentifier: phone(), subcategory: null }) as const;

export function getTransactionListFixture(): TransactionListItem[] {
  const rows: Partial<TransactionListItem>[] = [
    { ...service(), category: 'GIFT_CARD', title: 'Venta de Cinépolis', failed: true, settlementHasBeenDone: true },
    { ...service(), category: 'TOP_UP', title: 'Recarga de Movistar', settlementHasBeenDone: false },
  ];
  return [...'cdefgh'].map((letter, index) => ({
    transactionId: idOf(letter),
    transactionType: 'PRODUCT_TRANSACTION',
    title: 'Venta de Productos',
    createdAt,
    total: 290,
    originalAmount: 300,
    commissions: 10 + index,
    benefits: 10,
    paymentMethod: 'CARD',
    paymentInfo: 'CARD',
    failed: false,
    authId: '',
    ...rows[index],
  }));
}

export const getTransactionDetailFixture = (): TransactionDetailResponse => ({
  transactionId: '',
  authId: idOf('c'),
  pragaAuthId: '168999',
  transactionType: 'PRODUCT_TRANSACTION',
  category: 'GIFT_CARD',
  subcategory: null,
  title: 'Venta de Cinépolis',
  status: 'CLOSED',
  createdAt,
  paymentMethod: 'CARD',
  clientIdentifier: phone(),
  originalAmount: 300,
  commissions: 3,
  total: 250,
  benefits: 8.58,
  shopkeeperDebt: 0,
  getnetDebt: 0,
  cardDebt: 0,
  arcusHasPaidUs: true,
  shopOwnerHasBeenPaid: true,
  shopkeeperId: '1',
  cardInfo: { cardBrand: 'VISA', cardNumbers: '', cardType: 'CARD', issuingBank: '' },
  shopAddress: {
    street: '',
    number: '',
    interiorNumber: '',
    zipCode: '',
    colonyOrNeighborhood: '',
    city: '',
    delegation: '',
    state: '',
  },
  shopOwner: { email: '', name: '', phoneNumber: '' },
});

const card = { cardNumbers: '************6699', issuingBank: 'Banco Nogal' };

export const mockPOSTerminalTransactionDetailProductResponse: TransactionDetailResponse = {
  transactionId: sampleId(14, 2),
  transactionType: 'PRODUCT_TRANSACTION',
  title: 'Transacción de producto',
  status: 'CLOSED',
  createdAt: '2022-08-01T14:40:49.067Z',
  paymentMethod: 'CARD',
  authId: '7HD41C',
  pragaAuthId: '168999',
  cardInfo: { ...card, cardBrand: 'VISA', cardType: 'CARD' },
  total: 50,
  benefits: -0.87,
  cardDebt: 0.87,
  shopkeeperDebt: 50,
  getnetDebt: 0,
  shopOwnerHasBeenPaid: false,
  shopkeeperId: FIXTURE_SHOPKEEPER.id,
  shopAddress: FIXTURE_PLACE_MONTERREY.address,
  shopOwner: { email: FIXTURE_USER.email, name: FIXTURE_USER.profile.fullName, phoneNumber: FIXTURE_USER.phoneNumber },
};

export const mockPOSTerminalTransactionDetailServiceResponse: TransactionDetailResponse = {
  ...mockPOSTerminalTransactionDetailProductResponse,
  transactionId: sampleId(14, 3),
  transactionType: 'SERVICE_TRANSACTION',
  title: 'Pago de CFE',
  category: 'UTILITY',
  subcategory: 'ELECTRICITY',
  createdAt: '2022-07-29T16:34:15.797Z',
  clientIdentifier: { value: '011204552109872207290000005124', type: 'BAR_CODE' },
  cardInfo: { ...card, cardBrand: 'MASTERCARD', cardType: 'DEBIT' },
  originalAmount: 512.82,
  commissions: 10,
  total: 522.82,
  benefits: -23.51,
  cardDebt: 23.51,
  shopkeeperDebt: 5,
  arcusHasPaidUs: true,
};
