import { Hono } from 'hono';
import type { World } from '../World';

/** Card merchants and terminals. */
export const business = (_world: World) => new Hono();
