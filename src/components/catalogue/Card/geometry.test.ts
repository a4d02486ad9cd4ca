type Geometry = typeof import('./geometry');

/** Loads a fresh copy of the module, because the sizes are computed at import. */
function loadGeometry(device: 'phone' | 'tablet', width: number, height: number) {
  let geometry: Geometry | undefined;
  jest.isolateModules(() => {
    require('@/config/device').startupConfig.device = device;
    require('@/platform/window').appWindow.resize({ width, height });
    geometry = require('./geometry');
  });
  if (!geometry) throw new Error('The geometry module did not load');
  return geometry;
}

const phone = loadGeometry('phone', 360, 640);
const tablet = loadGeometry('tablet', 1024, 768);
const row = { isHorizontal: true };

test.each([
  ['a row', phone, row, 306, 172],
  ['a double row', phone, { ...row, isDouble: true }, 204, 114],
  ['a row of posters', phone, { ...row, isPoster: true }, 204, 285],
  ['posters of playlists', phone, { ...row, isPoster: true, isPlaylist: true }, 204, 285],
  ['a row of playlists', phone, { ...row, isPlaylist: true }, 306, 336],
  ['a grid', phone, {}, 320, 180],
  ['links to sections', phone, { ...row, isPoster: true, type: 'SECTION_LINK' }, 126, 126],
  ["a tablet's row", tablet, row, 204, 115],
  ["a tablet's double row", tablet, { ...row, isDouble: true, type: 'VOD' }, 170, 96],
  [
    "a tablet's double row of live events",
    tablet,
    { ...row, isDouble: true, type: 'LIVE' },
    136,
    76,
  ],
  ["a tablet's grid", tablet, {}, 304, 171],
  ["a tablet's grid in half of the window", tablet, { windowWidth: 512 }, 134, 75],
] as const)('cards in %s', (_, { getCardDimension }, options, width, height) => {
  expect(getCardDimension(options)).toEqual({ width, height });
});
