import { steadyAdapter } from './bluetoothAdapter';

export const bluetooth = steadyAdapter('Unsupported');
