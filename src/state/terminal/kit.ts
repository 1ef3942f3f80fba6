import { getPragaConfiguration } from '@/config/pragaConfiguration';
import { getCardReader } from '@/platform/cardReader/getCardReader';
import type { CardReader } from '@/platform/cardReader/PragaModule';

interface Start {
  businessId: number;
  succeeds: Promise<boolean>;
  hasFailed?: boolean;
}

/** The kit charges for the merchant it was last started for, and cannot be asked which that is. */
const lastStarts = new WeakMap<CardReader, Start>();

/** Starts the card reader's kit for a merchant; false when there is no kit or its start fails. */
export function startKit(businessId: number): Promise<boolean> {
  const reader = getCardReader();
  if (!reader) return Promise.resolve(false);
  const start: Start = {
    businessId,
    succeeds: reader.module.startModule(getPragaConfiguration(businessId)).then(
      () => true,
      (failure: unknown) => {
        console.log('startModule error', failure);
        start.hasFailed = true;
        return false;
      },
    ),
  };
  lastStarts.set(reader, start);
  return start.succeeds;
}

const lastStart = () => {
  const reader = getCardReader();
  return reader && lastStarts.get(reader);
};

/** The same, unless it runs or is starting for that merchant already. */
export function startKitOnce(businessId: number): Promise<boolean> {
  const last = lastStart();
  return last?.businessId === businessId && !last.hasFailed ? last.succeeds : startKit(businessId);
}

/**
 * True only when the kit runs for that merchant and nobody has started it again meanwhile. A caller that `isGone` leaves
 * it to the next charge, which may be another merchant's.
 */
export async function whenKitRunsFor(businessId: number, isGone: () => boolean): Promise<boolean> {
  const succeeds = startKitOnce(businessId);
  if (!(await succeeds) || isGone()) return false;
  return lastStart()?.succeeds === succeeds || whenKitRunsFor(businessId, isGone);
}
