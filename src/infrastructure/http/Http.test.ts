/*
 * Checks the HTTP client from the outside: how values are put into addresses, what a success
 * gives, and which failure each kind of bad answer turns into. Where a canned answer is enough it
 * is set through answering; the timeout test uses a local server whose reply can be delayed, and
 * the last test puts its own adapter into axios. The failure cases also fix whether a request
 * counts as refused or as possibly carried out.
 */
import axios from 'axios';
import { startBackend } from '../../../local-backend/startBackend';
import { NetworkError, ProductNotFoundError, ProductsNotInStockError, UnknownError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { answering, lost, refusal, signedInAs, success } from '@/testing/answering';
import { bodyFailure, detailedFailure, messageFailure } from './failures';
import { Http } from './Http';
import { join, path } from './path';

describe('path', () => {
  // The rules differ on either side of the question mark: a plus may stand in a path but is
  // commonly read as a space in a query, so there it becomes %2B. A value that already looks
  // encoded has its percent signs escaped, so %2e%2e cannot turn back into dots.
  it.each([
    { value: 'AT&T', segment: 'AT%26T', query: 'AT%26T' },
    { value: 'Paramount+', segment: 'Paramount+', query: 'Paramount%2B' },
    { value: '../me?x#y', segment: '..%2Fme%3Fx%23y', query: '..%2Fme%3Fx%23y' },
    { value: '2023-06-05T06:00:00.000Z', segment: '2023-06-05T06:00:00.000Z', query: '2023-06-05T06:00:00.000Z' },
    { value: 'a@b,c;d=e', segment: 'a@b,c;d=e', query: 'a@b,c%3Bd%3De' },
    { value: '%2e%2e', segment: '%252e%252e', query: '%252e%252e' },
  ])('brings $value whole', ({ value, segment, query }) => {
    expect(path`/billers/${value}/details`.text).toBe(`/billers/${segment}/details`);
    expect(path`billers?group=${value}`.text).toBe(`billers?group=${query}`);
    expect(join('http://host/api/', path`billers`, { group: value, none: undefined, no: null })).toBe(
      `http://host/api/billers?group=${query}`,
    );
  });

  // Escaping cannot help here: URL parsers take a lone dot or double dot as a step in the path
  // even when it is written with %2e, so the tag throws.
  it.each(['.', '..'])('refuses %s alone', (value) => {
    expect(() => path`/shopkeepers/${value}/me`).toThrow();
  });
});

it('gives up on an answer that takes longer than the request allows', async () => {
  const backend = await startBackend();
  // The answer is held back for 200 ms and the request waits 20, so the timeout strikes first.
  backend.disturb('GET /app-required-versions', { delay: 200 });
  const read = new Http(backend.origin).get(path`/core/meta/app-required-versions`, { timeout: 20 });
  await expect(read.finally(backend.stop)).rejects.toThrow(NetworkError);
});

it('takes plain text as a success', async () => {
  // The markup is not at the start, so this counts as text and not as a web page.
  answering(success('OK <html>'));
  await expect(new Http('http://host').post(path`/companies`)).resolves.toBe('OK <html>');
});

describe('a failed request', () => {
  afterEach(() => jest.restoreAllMocks());
  const session = signedInAs('rosa', { getAuthorizationHeader: async () => 'Bearer secret-token' });
  // Turns a rejection into a value to compare. Should the request succeed, its body comes back
  // instead and the comparison fails.
  const failing = (reply: ReturnType<typeof success>, options = {}, request = {}) => {
    answering(reply);
    const http = new Http('http://host', { session, ...options });
    return http.get(path`/products/1`, request).catch((failure: unknown) => failure);
  };
  const shortStock = { message: 'short', data: [{ productId: '1', availableQuantity: 2 }] };

  // A web page with a success status counts as no answer and gives NetworkError, but with status
  // 502 it is a failed answer and gives UnknownError.
  it.each([
    { what: 'a lost connection', reply: lost, failure: new NetworkError() },
    { what: "a gateway's page", reply: success('\n<!DOCTYPE html><p>Hola'), failure: new NetworkError() },
    { what: 'a bare page', reply: success('<html lang="es">', 201), failure: new NetworkError() },
    { what: 'a known code', reply: refusal('PRODUCT_NOT_FOUND'), failure: new ProductNotFoundError() },
    { what: 'another code', reply: refusal('OTHER', { message: 'no' }), failure: new UnknownError('no') },
    { what: 'an answer that is no record', reply: { status: 502, body: '<html>' }, failure: new UnknownError() },
    {
      what: 'a short stock',
      reply: refusal('PRODUCTS_NOT_IN_STOCK', shortStock),
      request: { failure: detailedFailure },
      failure: new ProductsNotInStockError('short', shortStock.data),
    },
    {
      what: 'a refusal that the caller reads',
      reply: refusal('NO_CONNECTED', { message: 'no' }),
      request: { failure: bodyFailure },
      failure: { code: 'NO_CONNECTED', message: 'no' },
    },
    {
      what: 'a refusal with nothing to read',
      reply: { status: 504, body: '' },
      request: { failure: bodyFailure },
      failure: new UnknownError(),
    },
    {
      what: 'a refusal told by its message',
      reply: refusal('INVALID_AMOUNT', { message: '{"code":1}' }),
      request: { failure: messageFailure },
      failure: new Error('{"code":1}'),
    },
  ])('by $what tells what happened', async ({ reply, request, failure }) => {
    expect(await failing(reply, {}, request)).toEqual(failure);
  });

  // The 403 page is handled as a 429 and so is no refusal, while a 403 with an empty body is one.
  // The 408 page keeps its status and stays in doubt.
  it.each([
    { what: "a gateway's page", reply: { status: 403, body: '<!DOCTYPE html>' }, isNo: false, isInDoubt: false },
    { what: "a gateway's page that gave up", reply: { status: 408, body: '<html>' }, isNo: false, isInDoubt: true },
    { what: 'the service itself', reply: { status: 403, body: '' }, isNo: true, isInDoubt: false },
    { what: 'a redirection', reply: { status: 307, body: '' }, isNo: false, isInDoubt: false },
  ])('by $what is a refusal: $isNo, in doubt: $isInDoubt', async ({ reply, isNo, isInDoubt }) => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    const failure = await failing(reply, { log: 'Error in ProductsApi:' });
    expect(failure).toBeInstanceOf(UnknownError);
    expect([isRefusal(failure), mayHaveBeenDone(failure)]).toEqual([isNo, isInDoubt]);
    // The log shows the reply as it came, 403 and not 429, because it is written before the status
    // is changed. The texts are compared whole, so the replies above must name status before body.
    expect(log).toHaveBeenCalledWith('Error in ProductsApi:', JSON.stringify(reply));
  });

  it('carries and logs the status and the body, never the request', async () => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    for (const reply of [lost, refusal('OTHER', { status: 500 })]) {
      const failure = (await failing(reply, { raw: true, log: 'Error in ProductsApi:' })) as object;
      expect(failure).toEqual(expect.objectContaining(reply.status ? reply : { message: 'Network Error' }));
      // A failure can give things away through its fields, its entries or its text, so these are
      // searched together with the log, for the token and for the request's path.
      expect(JSON.stringify([failure, Object.entries(failure), String(failure), log.mock.calls])).not.toMatch(
        /secret-token|products\/1/,
      );
    }
    // One entry for each reply: without this the search above could pass on an empty log.
    expect(log).toHaveBeenCalledTimes(2);
  });
});

it('gives up a read that nobody answers, but never a write: that may have been carried out', async () => {
  // Answers with the timeout it was given, so that the body shows the limit. It is set before the
  // client is made, because axios merges its defaults into a new client at that moment.
  axios.defaults.adapter = async (config) => ({
    status: 200,
    statusText: '',
    headers: {},
    config,
    data: config.timeout,
  });
  const http = new Http('http://service');
  // The write sets no timeout, and axios then falls back on its default of 0, which means no
  // limit.
  expect([await http.get(path`/orders`), await http.post(path`/orders`)]).toEqual([30_000, 0]);
});
