import { Hono } from 'hono';
import type { World } from '../World';

/** The lender Propaga. */
export const propaga = (_world: World) => new Hono();
