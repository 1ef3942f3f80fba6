import { Hono } from 'hono';
import type { World } from '../World';

/** Coupons. */
export const coupons = (_world: World) => new Hono();
