/*
 * Tests the fit of a face against a fixed guide, both in layout units and after conversion from
 * camera units.
 */
import { inLayoutUnits, isFaceValid } from './faceFit';

/**
 * The rectangle that the guide of FaceDetectionCamera takes in a parent of 200 by 200.
 */
const guide = { x: -20, y: 25, width: 240, height: 170 };

const face = (x: number, y: number, width: number, height: number, yawAngle?: number) => ({
  bounds: { origin: { x, y }, size: { width, height } },
  yawAngle,
});

// Limits are inclusive: a yaw of 30 is 20 from the ideal 10 and passes, while 31 and -11 are 21
// away.
test.each([
  ['at every limit', face(0, 45, 260, 190, 30), true],
  ['without an angle', face(-40, 5, 220, 150), true],
  ['turned too far', face(-20, 25, 240, 170, 31), false],
  ['turned too far the other way', face(-20, 25, 240, 170, -11), false],
  ['that fills the oval', inLayoutUnits(face(-0.39, -0.42, 0.78, 0.78), guide), true],
  ['too far away', inLayoutUnits(face(-0.3, -0.3, 0.6, 0.6), guide), false],
  ['beside the middle', inLayoutUnits(face(-0.3, -0.4, 0.8, 0.8), guide), false],
])('a face %s', (_, seen, fits) => expect(isFaceValid(seen, guide)).toBe(fits));
