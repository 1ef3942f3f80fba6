import { recorder } from './recorder';

const record = recorder('crashlytics');

export const log = (text: string) => record('log', text);
export const recordError = (error: Error, name: string) => record('recordError', error.message, name);
export const setUserId = async (id: string) => record('setUserId', id);
