import { Hono } from 'hono';
import type { World } from '../World';

/** The oldest versions that may still be used. */
export const coreMeta = (world: World) =>
  new Hono().get('/app-required-versions', (context) =>
    context.json(
      ['ANDROID', 'IOS'].map((operatingSystem) => ({
        id: operatingSystem.toLowerCase(),
        operatingSystem,
        requiredVersion: world.requiredVersion,
      })),
    ),
  );
