import { handleDomainError, NetworkError, UnknownError } from '@/domain/errors';

export interface Answer<Body = unknown> {
  status: number;
  /** Decoded JSON, or the text when it is not JSON. */
  body: Body;
}

/** A redirection that still arrives was not followed: what was asked has not been done. */
export const isResponseError = ({ status }: Answer) => status >= 300;

/** A failure as the service gave it: its status and body, or neither when no answer came. Nothing of the request. */
export class HttpFailure extends Error {
  readonly status?: number;
  readonly body?: unknown;

  constructor(answer?: Answer) {
    super(answer ? `Request failed with status code ${answer.status}` : 'Network Error');
    Object.assign(this, answer);
  }
}

interface Refusal {
  code?: string;
  message?: string;
  data?: unknown;
}

const refusalOf = ({ body }: Answer): Refusal => {
  const { code, message, data } = Object(body) as Record<string, unknown>;
  return { code: code as string, message: message == null ? undefined : String(message), data: data ?? undefined };
};

/** Turns a failed answer into what the operation fails with; without an answer the connection was lost. */
export type Failure = (answer?: Answer) => unknown;

const orElse = (otherwise: (answer: Answer) => unknown, detailed = false): Failure =>
  function failure(answer) {
    if (!answer) return new NetworkError();
    const { code, message, data = [] } = refusalOf(answer);
    try {
      if (detailed) handleDomainError(code, message, data);
      else handleDomainError(code);
    } catch (domainError) {
      const { status } = answer;
      return domainError instanceof UnknownError
        ? new UnknownError(undefined, status)
        : knowing(domainError as object, { status });
    }
    return otherwise(answer);
  };

const unknown = (answer: Answer) => new UnknownError(refusalOf(answer).message, answer.status);

/** `mayHaveBeenDone` and `isRefusal` ask for these; they stay out of whatever is logged or sent on. */
const knowing = (failure: object, facts: { status: number; code?: string }) =>
  Object.defineProperties(failure, Object.fromEntries(Object.entries(facts).map(([name, value]) => [name, { value }])));

/** The domain error of the answer's code, else an unknown error with the server's message. */
export const domainFailure = orElse(unknown);

/** The same, with what the server tells about the lines of an order. */
export const detailedFailure = orElse(unknown, true);

/** The domain error of the answer's code, else the answer's body itself. A gateway's page or an empty body tells nothing. */
export const bodyFailure = orElse(({ body, status }) =>
  body && typeof body === 'object' ? knowing(body, { status }) : new UnknownError(undefined, status),
);

/** A plain error with the server's message, whatever its code. */
export const messageFailure: Failure = (answer) => {
  if (!answer) return new NetworkError();
  const { message, code } = refusalOf(answer);
  return knowing(new Error(message), { status: answer.status, code });
};

/** The service's failure untranslated. */
export const rawFailure: Failure = (answer) => new HttpFailure(answer);
