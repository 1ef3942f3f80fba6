import { Hono } from 'hono';
import type { World } from '../World';

/** Banners and public holidays. */
export const coreMarketplace = (_world: World) => new Hono();
