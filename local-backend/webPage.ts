import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { existsSync, readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';

const built = resolve(__dirname, '../dist/web');

/** On a wide window the application stands in a window as large as a phone's, so that it measures itself by that. */
const frame = (application: string) => `<!doctype html>
<html lang="es-MX">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Tolvek</title>
    <style>
      body { margin: 0; display: grid; place-items: center; min-height: 100dvh; background: #dfe3e6 }
      iframe { border: 0; width: 100vw; height: 100dvh; background: #fff }
      @media (min-width: 600px) {
        iframe { width: 390px; height: 844px; border-radius: 32px; box-shadow: 0 8px 40px #01468040 }
      }
    </style>
  </head>
  <body>
    <iframe title="Tolvek" allow="clipboard-write; geolocation; camera"></iframe>
    <script>document.querySelector('iframe').src = '${application}' + location.search + location.hash</script>
  </body>
</html>`;

/** The built application. The settings are written into its page, so that one build talks to any back end. */
export function webPage(settings: () => Record<string, string>, application = '/app') {
  const app = new Hono();
  app.get('/', (context) => context.html(frame(application)));
  app.get('/app', (context) => {
    const file = resolve(built, 'index.html');
    if (!existsSync(file)) return context.text('The application has not been built: npm run build', 503);
    const written = JSON.stringify(settings()).replaceAll('<', '\\u003c');
    return context.html(
      readFileSync(file, 'utf8').replace('</head>', () => `<script>tolvekSettings = ${written}</script></head>`),
    );
  });
  if (existsSync(built)) app.use('*', serveStatic({ root: relative(process.cwd(), built) }));
  return app;
}
