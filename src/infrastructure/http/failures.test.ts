import { mayHaveBeenDone } from '@/domain/mayHaveBeenDone';
import { bodyFailure, detailedFailure, domainFailure, messageFailure, rawFailure } from './failures';

it.each([
  { answer: undefined, isInDoubt: true },
  { answer: { status: 504, body: '<html>' }, isInDoubt: true },
  { answer: { status: 408, body: '' }, isInDoubt: true },
  { answer: { status: 500, body: { message: 'Internal error', status: 'failed' } }, isInDoubt: true },
  { answer: { status: 500, body: { code: 'UNKNOWN' } }, isInDoubt: true },
  { answer: { status: 500, body: { code: 'BILLER_IN_MAINTENANCE' } }, isInDoubt: false },
  { answer: { status: 499, body: { message: 'No' } }, isInDoubt: false },
])('whichever way a client fails, $answer leaves the request in doubt: $isInDoubt', ({ answer, isInDoubt }) => {
  for (const failure of [domainFailure, detailedFailure, bodyFailure, messageFailure, rawFailure]) {
    expect(mayHaveBeenDone(failure(structuredClone(answer)))).toBe(isInDoubt);
  }
});
