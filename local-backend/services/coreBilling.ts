import { Hono } from 'hono';
import type { World } from '../World';

/** Billing profiles, fiscal data and saved cards. */
export const coreBilling = (_world: World) => new Hono();
