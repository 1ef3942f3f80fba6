import {
  BasketNotFoundError,
  DomainError,
  DomainErrorCode,
  errorCodeToDomainErrorMap,
  handleDomainError,
  isNetworkError,
  ProductsNotInStockError,
  UnknownError,
} from './errors';

const thrownBy = (code?: string, message?: string, data?: unknown) => {
  try {
    handleDomainError(code, message, data);
    return undefined;
  } catch (error) {
    return error as ProductsNotInStockError;
  }
};

it('has one kind of error for every code', () => {
  const errors = Object.values(DomainErrorCode).map((code) => errorCodeToDomainErrorMap[code]());
  expect(errors.map(({ code }) => code)).toEqual(Object.values(DomainErrorCode));
  expect(errors.every((error) => error instanceof DomainError)).toBe(true);
  expect(new Set(errors.map(({ constructor }) => constructor)).size).toBe(55);
});

it.each([
  { code: 'BASKET_NOT_FOUND', message: "The user doesn't have a basket created." },
  { code: 'PRODUCTS_NOT_IN_STOCK', message: 'The products are not in stock.' },
  { code: 'PRODUCTS_NOT_IN_STOCK', given: 'Two are left', message: 'Two are left', data: [{ left: 2 }] },
  { code: 'DEEP_LINK_ERROR', message: 'Error while parsing deep link: Unknown' },
  { code: 'DEEP_LINK_ERROR', given: 'no type', message: 'Error while parsing deep link: no type' },
  { code: 'TRANSACTIONS_REPORT_DOWNLOAD_ERROR', given: 'x', message: 'Error while downloading the file: Unknown' },
  { code: 'UNKNOWN', given: 'x', message: 'Unknown error: No message' },
])('turns the code $code into "$message"', ({ code, given, message, data }) => {
  const error = thrownBy(code, given, data)!;
  expect([error.code, error.message, error.data]).toEqual([code, message, data]);
});

it('leaves other failures to the caller', () => {
  expect(thrownBy('BASKET_NOT_FOUND')).toBeInstanceOf(BasketNotFoundError);
  expect([undefined, '', 'basket_not_found', 'toString'].map((code) => thrownBy(code))).toEqual(
    Array(4).fill(undefined),
  );
  expect(new UnknownError('').message).toBe('Unknown error: No message');
  expect(['Network Error', 'network error', 'Network Error!'].map((message) => isNetworkError({ message }))).toEqual([
    true,
    false,
    false,
  ]);
});
