import { Hono } from 'hono';
import type { World } from '../World';

/** Uploaded log files. */
export const storage = (_world: World) => new Hono();
