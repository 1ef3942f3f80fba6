it.each([
  { width: 360, measure: 16, units: 16 },
  { width: 320, measure: 16, units: 14 },
  { width: 320, measure: 1, units: 1 },
  { width: 720, measure: 48, units: 96 },
  // To the device's pixel first: 2.5.
  { width: 360, measure: 2.48, units: 3 },
])('in a window $width wide, $measure of the design is $units', ({ width, measure, units }) => {
  jest.isolateModules(() => {
    const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
    Dimensions.set({ window: { width, height: 1560, scale: 2, fontScale: 1 } });
    const { getPixelsWidth, getPixelsHeight } = jest.requireActual<typeof import('./pixels')>('./pixels');
    expect([getPixelsWidth(measure), getPixelsHeight(24)]).toEqual([units, 48]);
  });
});
