import { Hono } from 'hono';
import { sampleBanners } from '../../samples/services';

/** Banner pictures. */
export const contentful = () =>
  new Hono().get('/spaces/:space/environments/master/assets/:id', (context) => {
    const url = sampleBanners[context.req.param('id')];
    return url ? context.json({ fields: { file: { url } } }) : context.json({ message: 'Not found' }, 404);
  });
