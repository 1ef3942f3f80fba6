import { recorder } from './recorder';

type Handler = (notification: unknown) => void;

const record = recorder('messaging');

export const requestPermission = async () => record('requestPermission');
export const getToken = async () => '';
export const onForeground = (_handler: Handler) => () => undefined;
export const onOpened = (_handler: Handler) => () => undefined;
export const initial = async (): Promise<unknown> => null;
