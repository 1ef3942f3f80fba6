import { recorder } from './recorder';

const record = recorder('analytics');

export const logEvent = async (name: string, params?: object) => record('logEvent', name, params);
export const setUserId = async (id: string) => record('setUserId', id);
