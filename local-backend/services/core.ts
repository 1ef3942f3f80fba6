import { Hono } from 'hono';
import type { World } from '../World';

/** The session, shop keepers, companies, billing, holidays and banners. */
export const core = (_world: World) => new Hono();
