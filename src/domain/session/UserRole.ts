import { names } from '../names';

export const UserRole = names('SHOPKEEPER', 'SHOPKEEPER_DEMO', 'REGISTER_ALLOWED', 'LOGIN_ALLOWED');
export type UserRole = keyof typeof UserRole;

export const isShopkeeper = (role?: string) => role === UserRole.SHOPKEEPER;
export const isShopkeeperDemo = (role?: string) => role === UserRole.SHOPKEEPER_DEMO;
