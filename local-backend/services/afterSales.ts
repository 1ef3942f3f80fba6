import { Hono } from 'hono';
import type { World } from '../World';

/** Ratings of deliveries. */
export const afterSales = (_world: World) => new Hono();
