import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { AddressInfo, Socket } from 'node:net';
import type { Server } from 'node:http';
import { sampleBanners } from '../samples/services';
import { cardReaderRoutes } from './cardReader';
import { pictures } from './pictures';
import { services } from './services';
import { gatewayProfile } from './services/cardGateway';
import { pageAround } from './trying/pageAround';
import { webPage } from './webPage';
import { World } from './World';

interface RecordedRequest {
  method: string;
  /** With the service's own path in front: "/core/api/v1/shopkeepers/me". */
  path: string;
  query: Record<string, string>;
  body: unknown;
  authorization?: string;
}

/** What happens to a request in place of the usual answer. */
interface Disturbance {
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** No answer before this is fulfilled. */
  until?: Promise<void>;
  /** The connection breaks without an answer. With `after`, only once the service has done its work. */
  lost?: true | 'after';
  /** For every such request from now on, not only the next. */
  always?: boolean;
}

const suffixes = ['DEV', 'DEVELOPMENT', 'STAGING', 'PROD'];

/** The build settings that lead an application to this back end, whatever its release channel. */
const settingsFor = (origin: string, channel: string): Record<string, string> => ({
  RELEASE_CHANNEL: channel,
  LOCAL_BACKEND_URL: origin,
  VERSION: '1.0.0',
  GITHUB_SHA: 'local',
  TOLVEK_CONTACT_PHONE: '(81) 5000 1234',
  SUPPORT_WHATSAPP_NUMBER: '528150001234',
  MAIL_HELP: 'mailto:ayuda@tolvek.example',
  DEBUG_LOGS_EMAIL: 'bitacoras@tolvek.example',
  SERVICE_PAYMENT_REGISTRATION_EMAIL: 'altas@tolvek.example',
  DEPOSIT_ACCOUNT_CLABE: '0001 8000 1234 5678 95',
  DEPOSIT_ACCOUNT_HOLDER: 'Servicios Tolvek, S.A. de C.V.',
  DEPOSIT_ACCOUNT_BANK: 'Banco de Ejemplo',
  GETNET_API_KEY: 'local',
  GETNET_ENCRYPTION_KEY: 'local',
  GETNET_USER_CODE: 'local',
  GETNET_ENVIRONMENT: 'DEV',
  GETNET_PRAGA_ACCOUNT: '9100',
  INSTAGRAM: `${origin}/site/instagram`,
  INSTAGRAM_PROFILE: 'tolvek',
  FACEBOOK: `${origin}/site/facebook`,
  FACEBOOK_PAGE: 'tolvek',
  MESSENGER_URI: `${origin}/site/messenger`,
  PLAY_STORE_URL: `${origin}/site/play-store`,
  APP_STORE_URL: `${origin}/site/app-store`,
  ...gatewayProfile,
  CONTENTFUL_SPACE_ID: 'local',
  CONTENTFUL_API_KEY: 'local',
  ...Object.fromEntries(Object.keys(sampleBanners).map((name) => [name, name])),
  S3_BUCKET_DEVELOPMENT: 'tolvek-logs-development',
  S3_BUCKET_STAGING: 'tolvek-logs-staging',
  S3_BUCKET_PRODUCTION: 'tolvek-logs-production',
  ...Object.fromEntries(
    services.flatMap(({ path, setting }) =>
      setting.endsWith('_URL') && setting !== 'BASE_URL'
        ? [[setting, `${origin}/${path}`]]
        : suffixes.map((suffix) => [`${setting}_${suffix}`, `${origin}/${path}`]),
    ),
  ),
});

interface Options {
  port?: number;
  /** This machine's address in its network, for a phone there. Tokens are not signed: all who reach it may come in. */
  host?: string;
  world?: World;
  channel?: string;
  /** Where the application comes from, when not from the last build. */
  application?: string;
}

/** Starts every back-end service, and the application's page when it has been built, on one address. */
export async function startBackend({
  port = 0,
  host,
  world = new World(),
  channel = 'DEVELOPMENT',
  application,
}: Options = {}) {
  const requests: RecordedRequest[] = [];
  const disturbances: { method: string; path: string; what: Disturbance }[] = [];
  let origin = '';

  const app = new Hono<{ Bindings: { incoming: { socket: Socket } } }>();
  // Other pages in the same browser read nothing here.
  const isOurs = (from: string) =>
    [origin, origin.replace('localhost', '127.0.0.1'), application && new URL(application).origin].includes(from);
  app.use(cors({ origin: (from) => (isOurs(from) ? from : null) }));
  app.use(async (context, next) => {
    const { method, path } = context.req;
    if (!services.some((service) => path.startsWith(`/${service.path}`))) return next();

    const text = await context.req.raw.clone().text();
    requests.push({
      method,
      path: decodeURIComponent(path),
      query: context.req.query(),
      body: parsed(text),
      authorization: context.req.header('Authorization'),
    });

    const index = disturbances.findIndex((one) => one.method === method && path.includes(one.path));
    const { always, delay, until, lost, status, body } = disturbances[index]?.what ?? {};
    if (index >= 0 && !always) disturbances.splice(index, 1);
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    await until;
    if (lost === true) {
      context.env.incoming.socket.destroy();
      return new Response();
    }
    if (status) return Response.json(body ?? {}, { status });
    await next();
    if (lost === 'after') context.env.incoming.socket.destroy();
    return undefined;
  });
  for (const { path, routes } of services) app.route(path, routes(world));
  app.route('/card-reader', cardReaderRoutes(world));
  app.route('/pictures', pictures);
  app.route('/', pageAround(world, application));
  app.route(
    '/',
    webPage(() => settingsFor(origin, channel)),
  );

  const server = serve({ fetch: app.fetch, port, hostname: host ?? '127.0.0.1' }) as Server;
  // Android tries a connection before a payment only after 10 s of rest; Node would have closed it after 5.
  server.keepAliveTimeout = 60_000;
  await new Promise<void>((resolve, reject) => server.once('listening', resolve).once('error', reject));
  origin = `http://${host ?? 'localhost'}:${(server.address() as AddressInfo).port}`;

  return {
    origin,
    world,
    settings: settingsFor(origin, channel),
    /** Every request that the services received, in order. */
    requests,
    /** The same as short lines, "GET /core/api/v1/shopkeepers/me". */
    sent: () => requests.map(({ method, path }) => `${method} ${path}`),
    /** Disturbs the next request whose method fits and whose path holds the given text: "GET /shopkeepers/me". */
    disturb(request: string, what: Disturbance) {
      const [method, path] = request.split(' ') as [string, string];
      disturbances.push({ method, path, what });
    },
    /** Ends every disturbance. */
    calm: () => void disturbances.splice(0),
    stop: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;

function parsed(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}
