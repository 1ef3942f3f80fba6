import { names } from '@/domain/names';
import type { WeekDay } from '@/domain/weekDay';

export const ClientAnswer = names('IS_CLIENT', 'IS_NOT_CLIENT');
export type ClientAnswer = keyof typeof ClientAnswer;

export const isValidClientNetsuiteId = (text: string) => /^[A-Za-z0-9 ]+$/.test(text);

/** What keeps a client from going on. */
export interface ClientErrors {
  isEmpty?: boolean;
  isInvalid?: boolean;
  isAlreadyUsed?: boolean;
  isWithoutDay?: boolean;
}

export const clientErrors = (clientNumber: string, visitDays: WeekDay[]): ClientErrors => ({
  isEmpty: !clientNumber,
  isInvalid: !isValidClientNetsuiteId(clientNumber),
  isWithoutDay: visitDays.length === 0,
});

export const hasErrors = (errors: ClientErrors) => Object.values(errors).some(Boolean);
