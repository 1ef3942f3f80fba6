import * as vocabulary from './vocabulary';

const enumerations = Object.values(vocabulary).filter((value) => typeof value === 'object');
const values = [
  ...new Set(enumerations.flatMap((enumeration) => Object.keys(enumeration))),
  'total',
  'Cash',
  '',
  undefined,
];

it.each([
  { predicate: vocabulary.isPayingWithCash, holdsFor: ['CASH'] },
  { predicate: vocabulary.isPayingWithCard, holdsFor: ['CARD'] },
  { predicate: vocabulary.isTransactionCancelled, holdsFor: ['CANCELLED'] },
  { predicate: vocabulary.isSuccesful, holdsFor: ['CLOSED'] },
  { predicate: vocabulary.isPending, holdsFor: ['OPEN'] },
  { predicate: vocabulary.isTransactionRejected, holdsFor: ['REJECTED'] },
  { predicate: vocabulary.isTransactionRejectedByArcus, holdsFor: ['CANCELLED', 'REJECTED'] },
  { predicate: vocabulary.isUtility, holdsFor: ['UTILITY'] },
  { predicate: vocabulary.isGiftCard, holdsFor: ['GIFT_CARD'] },
  { predicate: vocabulary.isTopUp, holdsFor: ['TOP_UP'] },
  { predicate: vocabulary.isProduct, holdsFor: ['PRODUCT'] },
  { predicate: vocabulary.isAccountNumber, holdsFor: ['ACCOUNT_NUMBER'] },
  { predicate: vocabulary.isBarCode, holdsFor: ['BAR_CODE'] },
  { predicate: vocabulary.isPhoneNumber, holdsFor: ['PHONE_NUMBER'] },
  { predicate: vocabulary.isVariableAmount, holdsFor: ['VARIABLE'] },
  { predicate: vocabulary.isAmountType, holdsFor: ['TOTAL', 'PARTIAL'] },
  { predicate: vocabulary.isTotalAmount, holdsFor: ['TOTAL'] },
  { predicate: vocabulary.isPartialAmount, holdsFor: ['PARTIAL'] },
  { predicate: vocabulary.isDrivingLicense, holdsFor: ['DRIVING_LICENSE'] },
])('$predicate.name holds for $holdsFor alone', ({ predicate, holdsFor }) => {
  expect(values.filter((value) => predicate(value))).toEqual(holdsFor);
});

it.each([
  { sale: { transactionType: 'SERVICE_TRANSACTION' }, isService: true },
  { sale: { transactionType: 'PRODUCT_TRANSACTION' }, isService: false },
  { sale: {}, isService: false },
  { sale: undefined, isService: false },
])('$sale is a service: $isService', ({ sale, isService }) => {
  expect(vocabulary.isServiceTransaction(sale)).toBe(isService);
});

it('offers the categories for sale in their order, however a former list was changed', () => {
  vocabulary.getBillerCategoriesFixture().reverse().push('PRODUCT');
  expect(vocabulary.getBillerCategoriesFixture()).toEqual(['UTILITY', 'TOP_UP', 'GIFT_CARD']);
});
