import { create } from 'axios';
import { domainFailure, rawFailure, type Answer, type Failure } from './failures';
import { join, type Path, type Query } from './path';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

interface ClientOptions {
  /** The value of the `Authorization` header, asked for anew before each request. */
  authorization?: () => Promise<string>;
  /** Written before every failure; without it failures are not logged. */
  log?: string;
  /** Written before lost connections only. */
  logLost?: string;
  /** Takes 200 to 299 alone as a success and fails with the service's own failure. */
  raw?: boolean;
}

interface RequestOptions {
  query?: Query;
  /** In place of the client's own header; nothing is sent for false. */
  authorization?: string | false;
  failure?: Failure;
  /** Every answer is a success, whatever its status. */
  anyStatus?: boolean;
}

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
    const { authorization = await this.options.authorization?.() } = options;
    const answer = await this.exchange(method, join(this.baseUrl ?? '', path, options.query), body, authorization);
    const firstFailure = options.anyStatus ? Infinity : this.options.raw ? 300 : 400;
    if (answer && answer.status < firstFailure) return answer as Answer<Body>;
    this.logFailure(answer);
    throw (options.failure ?? (this.options.raw ? rawFailure : domainFailure))(answer);
  }

  /** Nothing when no answer came; the library's own failure would carry the request and its token. */
  private async exchange(method: Method, url: string, data: unknown, authorization?: string | false) {
    try {
      const headers = authorization ? { Authorization: authorization } : {};
      const answer = await this.client.request<unknown>({ method, url, data, headers });
      return { status: answer.status, body: answer.data };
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
