/*
 * Checks which query parameters replace a default, and that a browser build ignores them unless it
 * allows URL overrides. The tests share `startupConfig` and set its `query` before they read
 * overrides.
 */
import { startupConfig } from './device';
import { getOverrides } from './overrides';

/**
 * One switch of each value and one string cover both directions of a boolean and the text case.
 */
const defaults = { isOn: true, isOff: false, day: '27' };

test.each([
  ['lab.isOn=false&lab.isOff=true&lab.day=33', { isOn: false, isOff: true, day: '33' }],
  ['lab.isOn=no&lab.day=&lab.unknown=true&build.isOff=true', {}],
])('?%s overrides %j', (query, expected) => {
  startupConfig.query = new URLSearchParams(query);
  expect(getOverrides('lab', defaults)).toEqual(expected);
});

test.each([
  ['true', { isOff: true }],
  ['false', {}],
])('a browser build with ALLOW_URL_OVERRIDES=%s overrides %j', async (setting, expected) => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_ALLOW_URL_OVERRIDES: setting,
  });
  Object.assign(globalThis, { location: new URL('http://localhost/app/?lab.isOff=true') });
  // `device.web` reads the location while it loads, so each case needs a fresh copy of the module,
  // imported after the environment and the location are in place.
  await jest.isolateModulesAsync(async () => {
    startupConfig.query = (await import('./device.web')).startupConfig.query;
  });
  expect(getOverrides('lab', defaults)).toEqual(expected);
});
