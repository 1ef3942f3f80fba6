import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';

export type Answer<T> = { value: T } | { error: unknown };

export const answerOf = <T>(request: Promise<T>): Promise<Answer<T>> =>
  request.then(
    (value) => ({ value }),
    (error: unknown) => ({ error }),
  );

/** Gives nothing where the wait lasts too long. The work itself goes on. */
export function unlessSilent<T>(work: Promise<T>, milliseconds = LONGEST_SILENCE) {
  return new Promise<T | undefined>((resolve, reject) => {
    const timer = setTimeout(resolve, milliseconds, undefined);
    void work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
