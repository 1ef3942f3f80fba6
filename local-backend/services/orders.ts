import { Hono } from 'hono';
import type { World } from '../World';

/** Orders. */
export const orders = (_world: World) => new Hono();
