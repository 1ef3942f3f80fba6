import type { PragaConfiguration, PragaEvents } from '@/domain/sales/cardReader';

/** What is asked of the card reader's kit. Results come as events; amounts are pesos as text. */
export interface PragaModule {
  startModule(config: PragaConfiguration): Promise<unknown>;
  scanDevices(): Promise<unknown>;
  connectToDevice(address: string): Promise<unknown>;
  getDeviceInfo(): Promise<unknown>;
  disconnectDevice(): Promise<unknown>;
  startTransaction(amount: string, transactionId: string, option: '0'): Promise<unknown>;
  sendPay(merchant: unknown): Promise<unknown>;
  setAmexCVV(value: string): Promise<unknown>;
  /** Android only. */
  signVoucher(folio: string, sign: string): Promise<unknown>;
  /** Gives an approved charge back. */
  cancelTransaction(amount: string, authId: string, invoice: string): Promise<unknown>;
  stopTransaction(): Promise<unknown>;
}

export interface CardReader {
  module: PragaModule;
  /** Gives what ends the listening. */
  on<Name extends keyof PragaEvents>(name: Name, listener: (payload: PragaEvents[Name]) => void): () => void;
}
