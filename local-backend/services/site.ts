import { Hono } from 'hono';

/** The company's public pages: each says which one it is. */
export const site = () =>
  new Hono().get('*', (context) => {
    const page = decodeURIComponent(context.req.path).split('/').filter(Boolean).at(-1)!;
    const title = page.replace(/[-_]/g, ' ').replace(/[&<]/g, '');
    return context.html(`<!doctype html>
<html lang="es-MX">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${title}</title>
  <body style="font: 16px/1.5 sans-serif; margin: 24px">
    <h1 style="text-transform: capitalize">${title}</h1>
    <p>Documento de ejemplo.</p>
  </body>
</html>`);
  });
