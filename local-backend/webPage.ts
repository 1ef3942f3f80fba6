import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { existsSync, readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';

const built = resolve(__dirname, '../dist/web');

/** The built application. The settings are written into its page, so that one build talks to any back end. */
export function webPage(settings: () => Record<string, string>) {
  const app = new Hono();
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
