/*
 * Collects the label keys written as literals in the source files that start-up renders, and
 * checks that `coreLabels` has each one.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { coreLabels } from './coreLabels';

const SRC = join(__dirname, '../..');
const RENDERS_WITHOUT_NETWORK =
  /^(app|components.ui.Lazy|screens.shell.Splash)\W|^screens.\w+\.tsx?$/;

test('start-up and the chunk error view use only labels of the first bundle', () => {
  const keys = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .filter(file => RENDERS_WITHOUT_NETWORK.test(file) && /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(file => [...readFileSync(join(SRC, file), 'utf8').matchAll(/Label\('(\w+)'/g)])
    .map(([, key = '']) => key);

  // Guards the next check, which would pass on an empty list if the scan matched nothing.
  expect(keys).toContain('retryButton');
  expect(keys.filter(key => !Object.hasOwn(coreLabels, key))).toEqual([]);
});
