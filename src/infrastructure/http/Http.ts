import { create, type AxiosRequestConfig } from 'axios';
import { LONGEST_READ } from '@/config/constants';
import { UnauthorizedError } from '@/domain/errors';
import { isRefusal } from '@/domain/isRefusal';
import { isWebPage } from '@/domain/isWebPage';
import type { Auth } from '@/ports/Auth';
import { domainFailure, isResponseError, rawFailure, type Answer, type Failure } from './failures';
import { join, type Path, type Query } from './path';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

interface ClientOptions {
  /** Asked for the `Authorization` header anew before each request. */
  session?: Pick<Auth, 'getAuthorizationHeader' | 'isOfFormerShop' | 'meetRefusal'>;
  /** Written before every failure; without it failures are not logged. */
  log?: string;
  /** Written before lost connections only. */
  logLost?: string;
  /** Takes 200 to 299 alone as a success and fails with the service's own failure. */
  raw?: boolean;
  /** The service may say "no" with a success's status: the body then has `error: true`. */
  refusesInBody?: boolean;
}

interface RequestOptions {
  query?: Query;
  /** In place of the client's own header; nothing is sent for false. */
  authorization?: string | false;
  failure?: Failure;
  /** Every answer is a success, whatever its status. */
  anyStatus?: boolean;
  /** The service may say with a 404 that there is none: the body is then null. */
  noneBy404?: boolean;
  /** Milliseconds after which the connection counts as lost. Never for a request that moves money. */
  timeout?: number;
  /** Gives a read up. Never for a request that moves money. */
  signal?: AbortSignal;
}

/** For a write that moves no money and may be repeated: it is given up like a read. */
export const REPEATABLE = { timeout: LONGEST_READ };

const BAD_REQUEST = 400;
const TOO_MANY_REQUESTS = 429;

/** A gateway that refuses a request may quote its token, and refusals end up in logs and error texts. */
const withoutTokens = (body: unknown): unknown =>
  body && JSON.parse(JSON.stringify(body).replace(/eyJ[\w-]+\.[\w-]+\.[\w-]*/g, '[token]'));

/** The client of one back-end service. */
export class Http {
  private readonly client = create({ validateStatus: () => true });

  constructor(
    private readonly baseUrl: string | undefined,
    private readonly options: ClientOptions = {},
  ) {}

  async get<Body>(path: Path, options?: RequestOptions) {
    return (await this.send<Body>('GET', path, undefined, options)).body;
  }
  async post<Body>(path: Path, body?: unknown, options?: RequestOptions) {
    return (await this.send<Body>('POST', path, body, options)).body;
  }
  async put<Body>(path: Path, body?: unknown, options?: RequestOptions) {
    return (await this.send<Body>('PUT', path, body, options)).body;
  }
  async patch<Body>(path: Path, body?: unknown, options?: RequestOptions) {
    return (await this.send<Body>('PATCH', path, body, options)).body;
  }
  async delete<Body>(path: Path, options?: RequestOptions) {
    return (await this.send<Body>('DELETE', path, undefined, options)).body;
  }

  /** The whole answer. Nothing is tried twice. */
  async send<Body>(method: Method, path: Path, body?: unknown, options: RequestOptions = {}): Promise<Answer<Body>> {
    const { session, raw, refusesInBody } = this.options;
    const { authorization = await session?.getAuthorizationHeader(), query, signal } = options;
    const { timeout = method === 'GET' ? LONGEST_READ : undefined } = options;
    const headers = authorization ? { Authorization: authorization } : {};
    const url = join(this.baseUrl ?? '', path, query);
    const answer = await this.exchange({ method, url, data: body, headers, timeout, signal });
    if (answer && refusesInBody && answer.status < 300 && Object(answer.body).error === true) {
      answer.status = BAD_REQUEST;
    }

    // Whoever waited for it would show it to the next shop, or take the next step in that one's name.
    const isOfSession = authorization && options.authorization === undefined;
    if (isOfSession && session?.isOfFormerShop(authorization)) throw new UnauthorizedError();

    if (answer && (options.anyStatus || (raw ? answer.status < 300 : !isResponseError(answer)))) {
      return answer as Answer<Body>;
    }
    if (options.noneBy404 && answer?.status === 404 && !isWebPage(answer.body)) {
      return { status: 404, body: null } as Answer<Body>;
    }
    if (isOfSession && answer?.status === 401) session?.meetRefusal(authorization);
    const refusal = answer && { status: answer.status, body: withoutTokens(answer.body) };
    this.logFailure(refusal);
    // A gateway's page is nobody's "no": like a busy service it has not looked at what was asked.
    if (refusal && isWebPage(refusal.body) && isRefusal(refusal)) refusal.status = TOO_MANY_REQUESTS;
    throw (options.failure ?? (raw ? rawFailure : domainFailure))(refusal);
  }

  /** Nothing when no answer of the service came; the library's own failure would carry the request and its token. */
  private async exchange(request: AxiosRequestConfig): Promise<Answer | undefined> {
    try {
      const { status, data } = await this.client.request<unknown>(request);
      return isWebPage(data) && status < 300 ? undefined : { status, body: data };
    } catch {
      return undefined;
    }
  }

  private logFailure(answer?: Answer) {
    const { log, logLost } = this.options;
    if (log) console.error(log, answer ? JSON.stringify(answer) : 'Network Error');
    else if (logLost && !answer) console.error(logLost, 'Network Error');
  }
}
