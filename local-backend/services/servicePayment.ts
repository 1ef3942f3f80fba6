import { Hono } from 'hono';
import type { World } from '../World';

/** The prepaid service account. */
export const servicePayment = (_world: World) => new Hono();
