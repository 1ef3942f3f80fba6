import { toLocation, toPoints } from './mapPlan';

const centre = { latitude: 60, longitude: -100 };

it.each([
  { place: centre, points: { x: 0, y: 0 } },
  { place: { latitude: 60.001, longitude: -100 }, points: { x: 0, y: -200 } },
  { place: { latitude: 60, longitude: -99.999 }, points: { x: 100, y: 0 } },
  { place: { latitude: 59.998, longitude: -100.002 }, points: { x: -200, y: 400 } },
])('$place.latitude, $place.longitude lies at $points.x, $points.y', ({ place, points }) => {
  const { x, y } = toPoints(place, centre);
  expect([x, y]).toEqual([expect.closeTo(points.x), expect.closeTo(points.y)]);
  const { latitude, longitude } = toLocation(points, centre);
  expect([latitude, longitude]).toEqual([expect.closeTo(place.latitude, 9), expect.closeTo(place.longitude, 9)]);
});
