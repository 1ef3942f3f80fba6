import type { CardReader, PragaModule } from './PragaModule';

/** What the local back end answers to an operation. */
export interface StandInAnswer {
  events: { name: string; payload: unknown }[];
  /** The reader has more to tell. */
  isBusy: boolean;
}

/** Stands for the kit and decides nothing: it relays each operation to the address and emits what comes back. */
export function createStandIn(address: string): CardReader {
  const listeners = new Set<{ name: string; listener: (payload: never) => void }>();
  let lastOperation: Promise<unknown> = Promise.resolve();
  let hasMore = false;
  let isListening = false;

  async function relay(operation: string, args: unknown[]) {
    const response = await fetch(`${address}/${operation}`, { method: 'POST', body: JSON.stringify(args) });
    if (!response.ok) throw new Error(`The card reader refused ${operation}`);
    const { events, isBusy } = (await response.json()) as StandInAnswer;
    for (const { name, payload } of events) {
      for (const one of [...listeners]) if (one.name === name) one.listener(payload as never);
    }
    hasMore ||= isBusy;
    if (hasMore && !isListening) void listen();
  }

  async function listen() {
    isListening = true;
    while (hasMore) {
      hasMore = false;
      await relay('next', []).catch(console.log);
    }
    isListening = false;
  }

  /** One after the other, as a kit takes them. */
  const operation =
    (name: keyof PragaModule) =>
    (...args: unknown[]) => {
      const done = lastOperation.then(() => relay(name, args));
      lastOperation = done.catch(() => undefined);
      return done;
    };

  return {
    module: {
      startModule: operation('startModule'),
      scanDevices: operation('scanDevices'),
      connectToDevice: operation('connectToDevice'),
      getDeviceInfo: operation('getDeviceInfo'),
      disconnectDevice: operation('disconnectDevice'),
      startTransaction: operation('startTransaction'),
      sendPay: operation('sendPay'),
      setAmexCVV: operation('setAmexCVV'),
      signVoucher: operation('signVoucher'),
      cancelTransaction: operation('cancelTransaction'),
      stopTransaction: operation('stopTransaction'),
    },
    on(name, listener) {
      const one = { name, listener };
      listeners.add(one);
      return () => void listeners.delete(one);
    },
  };
}
