import { Hono } from 'hono';
import type { World } from '../World';

/** The session, shop keepers and companies. */
export const core = (_world: World) => new Hono();
