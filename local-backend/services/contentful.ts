import { Hono } from 'hono';
import type { World } from '../World';

/** Banner pictures. */
export const contentful = (_world: World) => new Hono();
