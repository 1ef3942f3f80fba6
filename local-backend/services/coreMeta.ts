import { Hono } from 'hono';
import { getAppRequiredVersionAndroid, getAppRequiredVersionIos } from '../../samples/configuration';
import type { World } from '../World';

/** The oldest versions that may still be used. */
export const coreMeta = (world: World) =>
  new Hono().get('/app-required-versions', (context) => {
    const { requiredVersion } = world;
    return context.json([
      ...getAppRequiredVersionAndroid({ requiredVersion }),
      ...getAppRequiredVersionIos({ requiredVersion }),
    ]);
  });
