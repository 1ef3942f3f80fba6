import { Hono } from 'hono';
import type { World } from '../World';

/** The catalogue. */
export const products = (_world: World) => new Hono();
