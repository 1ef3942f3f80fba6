import { Hono } from 'hono';
import type { World } from '../World';

/** Credit status. */
export const finances = (_world: World) => new Hono();
