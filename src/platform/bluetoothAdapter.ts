import { names } from '@/domain/names';

export const BLUETOOTH_STATES = names('Unknown', 'Resetting', 'Unsupported', 'Unauthorized', 'PoweredOff', 'PoweredOn');
export type BluetoothState = keyof typeof BLUETOOTH_STATES;

export interface BluetoothAdapter {
  getState(): Promise<BluetoothState>;
  /** Tells the state at once and at every change. Gives what ends the listening. */
  onState(listener: (state: BluetoothState) => void): () => void;
  /** Android asks the person, and a refusal rejects. An iPhone can only open its settings. */
  requestToEnable(): Promise<void>;
}

/** An adapter that never changes. */
export const steadyAdapter = (state: BluetoothState): BluetoothAdapter => ({
  getState: async () => state,
  onState(listener) {
    listener(state);
    return () => undefined;
  },
  requestToEnable: async () => undefined,
});
