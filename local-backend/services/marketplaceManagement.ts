import { Hono } from 'hono';
import type { World } from '../World';

/** Flags, menu options, configuration, terms and postal codes. */
export const marketplaceManagement = (_world: World) => new Hono();
