/*
 * Runs one table of answers through five ways of building a failure and checks that two judgements
 * come out the same for each: whether the request was refused, and whether it may have been
 * carried out. Callers can thus choose a builder for the details it gives without changing those
 * judgements.
 */
import { isRefusal } from '@/domain/isRefusal';
import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { bodyFailure, detailedFailure, domainFailure, messageFailure, rawFailure } from './failures';

const body = (code: string) => ({ code, message: 'No' });

// The code can outweigh the status: a 500 is in doubt with UNKNOWN but not with
// BILLER_IN_MAINTENANCE, and a 401 is a refusal with ACCESS_CODE_NOT_FOUND but not with
// UNAUTHORIZED. No row is both refused and in doubt.
it.each([
  { answer: undefined, isInDoubt: true, isNo: false },
  { answer: { status: 504, body: '<html>' }, isInDoubt: true, isNo: false },
  { answer: { status: 408, body: '' }, isInDoubt: true, isNo: false },
  { answer: { status: 500, body: { message: 'Internal error', status: 'failed' } }, isInDoubt: true, isNo: false },
  { answer: { status: 500, body: body('UNKNOWN') }, isInDoubt: true, isNo: false },
  { answer: { status: 500, body: body('BILLER_IN_MAINTENANCE') }, isInDoubt: false, isNo: false },
  { answer: { status: 500, body: body('CLIENT_IDENTIFIER_MISMATCH') }, isInDoubt: false, isNo: true },
  { answer: { status: 400, body: body('BILLER_TIMED_OUT') }, isInDoubt: false, isNo: false },
  { answer: { status: 401, body: body('UNAUTHORIZED') }, isInDoubt: false, isNo: false },
  { answer: { status: 401, body: body('ACCESS_CODE_NOT_FOUND') }, isInDoubt: false, isNo: true },
  { answer: { status: 403, body: body('SHOPKEEPER_DISABLED') }, isInDoubt: false, isNo: false },
  { answer: { status: 429, body: body('SLOW_DOWN') }, isInDoubt: false, isNo: false },
  { answer: { status: 404, body: '' }, isInDoubt: false, isNo: true },
  { answer: { status: 499, body: { message: 'No' } }, isInDoubt: false, isNo: true },
])('whichever way a client fails, $answer is a refusal: $isNo, in doubt: $isInDoubt', ({ answer, isInDoubt, isNo }) => {
  for (const fail of [domainFailure, detailedFailure, bodyFailure, messageFailure, rawFailure]) {
    // Each builder gets its own copy, so one that changed the answer could not sway the next.
    const failure = fail(structuredClone(answer));
    expect([mayHaveBeenDone(failure), isRefusal(failure)]).toEqual([isInDoubt, isNo]);
  }
});
