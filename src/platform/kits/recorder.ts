export interface RecordedCall {
  kit: string;
  call: string;
  args: unknown[];
}

const page = globalThis as { recordedCalls?: RecordedCall[] };

/** In a browser the outside services are a list of calls, in order, that walk-throughs can read. */
export const recorder =
  (kit: string) =>
  (call: string, ...args: unknown[]) => {
    (page.recordedCalls ??= []).push({ kit, call, args });
  };
