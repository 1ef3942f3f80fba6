import { Hono } from 'hono';
import type { World } from '../World';

/** Places and geocoding. */
export const maps = (_world: World) => new Hono();
