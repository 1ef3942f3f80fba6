import { Hono, type MiddlewareHandler } from 'hono';
import { drawPicture } from '../samples/drawings';

/** Draws the pictures of products, brands, categories and banners. */
export const pictures = new Hono().get('/:name{.+\\.svg}', (context) => {
  const picture = drawPicture(context.req.param('name').slice(0, -'.svg'.length), context.req.query());
  if (!picture) return context.notFound();
  return context.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' });
});

/** Pictures stand in the samples without a host; an answer tells the one that the request reached. */
export const wholePictureAddresses: MiddlewareHandler = async (context, next) => {
  await next();
  if (!context.res.headers.get('Content-Type')?.includes('json')) return;
  const { origin } = new URL(context.req.url);
  const text = (await context.res.text()).replaceAll('"/pictures/', `"${origin}/pictures/`);
  context.res = new Response(text, context.res);
};
