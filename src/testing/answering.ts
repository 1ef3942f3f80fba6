import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import type { Auth } from '@/ports/Auth';

export interface Reply {
  status: number;
  body?: unknown;
  wait?: () => Promise<void>;
}

export const success = (body: unknown = {}, status = 200): Reply => ({ status, body });
export const refusal = (
  code?: string,
  { status = 400, ...more }: { status?: number; message?: unknown; data?: unknown } = {},
) => ({
  status,
  body: { code, ...more },
});
/** The connection breaks before an answer. */
export const lost: Reply = { status: 0 };

/** An answer that comes only when it is released. `asked` tells that its request has left. */
export function held(reply: Reply) {
  let ask!: () => void;
  let release!: () => void;
  const asked = new Promise<void>((resolve) => (ask = resolve));
  const released = new Promise<void>((resolve) => (release = resolve));
  return { ...reply, asked, release, wait: () => (ask(), released) };
}

/** For tests: clients built after this call get these answers, in order. */
export function answering(...replies: Reply[]) {
  const requests: { line: string; body: unknown; authorization?: string }[] = [];
  axios.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    const { pathname, search } = new URL(config.url!, 'http://service');
    const authorization = config.headers.get('Authorization')?.toString();
    requests.push({
      line: `${config.method!.toUpperCase()} ${decodeURIComponent(pathname)}${search}`,
      body: config.data && JSON.parse(config.data as string),
      authorization,
    });
    const reply = replies.shift();
    if (!reply) throw new Error(`Nobody expected ${requests.at(-1)!.line}`);
    await reply.wait?.();
    if (!reply.status) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    return { status: reply.status, statusText: '', headers: {}, config, data: reply.body };
  };
  return {
    requests,
    /** The requests as lines: "GET /baskets/shop-7". */
    get sent() {
      return requests.map(({ line }) => line);
    },
  };
}

/** For tests: a session that is simply there. */
export const signedInAs = (userId: string, more: Partial<Auth> = {}) =>
  ({
    getUserId: async () => userId,
    getAuthorizationHeader: async () => 'Bearer a-token',
    isOfFormerShop: () => false,
    meetRefusal: () => undefined,
    ...more,
  }) as Auth;
