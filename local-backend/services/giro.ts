import { Hono } from 'hono';
import type { World } from '../World';

/** The lender Giro. */
export const giro = (_world: World) => new Hono();
