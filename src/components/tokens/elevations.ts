import { COLORS } from './colors';

const level = (n: 1 | 2 | 3) => ({
  elevation: 4 * n,
  shadowColor: COLORS.PRIMARY[700],
  shadowOffset: { width: 0, height: n },
  shadowOpacity: 0.16,
  shadowRadius: 4 * n,
});

export const Elevations = { level1: level(1), level2: level(2), level3: level(3) };
