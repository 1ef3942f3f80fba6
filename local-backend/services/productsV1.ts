import { Hono } from 'hono';
import type { World } from '../World';

/** Categories by their ERP ids. */
export const productsV1 = (_world: World) => new Hono();
