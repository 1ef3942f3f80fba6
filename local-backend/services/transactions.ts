import { Hono } from 'hono';
import type { World } from '../World';

/** Billers, sales and ledgers. */
export const transactions = (_world: World) => new Hono();
