import type { RuntimePermissions } from './permissionNames';

/** A browser stands for a phone that has allowed everything. */
export const permissions: RuntimePermissions = { check: async () => 'granted', request: async () => 'granted' };

/** A page has no settings to open. */
export function openAppSettings() {}
