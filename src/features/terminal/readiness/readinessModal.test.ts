import { readinessModal, type Readiness, type ReadinessModal } from './readinessModal';

const ready: Readiness = {
  isInSight: true,
  bluetoothOff: false,
  locationUnavailable: false,
  isPermissionMissing: false,
};
const away = { isInSight: false };
const off = { bluetoothOff: true };
const missing = { isPermissionMissing: true };

test.each<[ReadinessModal, Partial<Readiness>, Partial<Readiness>, ReadinessModal]>([
  [undefined, away, {}, undefined],
  [undefined, away, missing, 'permissions'],
  [undefined, away, { ...off, ...missing }, 'features'],
  [undefined, away, { locationUnavailable: true }, 'features'],
  [undefined, {}, off, undefined],
  ['features', { ...off, ...missing }, missing, undefined],
  ['features', { ...off, ...missing }, off, 'features'],
  ['permissions', missing, { ...off, ...missing }, 'permissions'],
  ['permissions', missing, {}, undefined],
  ['features', off, { ...off, ...away }, undefined],
])('with %s shown, from %j to %j shows %s', (shown, before, now, next) => {
  expect(readinessModal(shown, { ...ready, ...before }, { ...ready, ...now })).toBe(next);
});
