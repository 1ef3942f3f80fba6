import { Hono } from 'hono';
import type { World } from '../World';

/** Payment options and fiscal types. */
export const payments = (_world: World) => new Hono();
