import { Hono } from 'hono';
import type { World } from '../World';

/** Baskets. */
export const baskets = (_world: World) => new Hono();
