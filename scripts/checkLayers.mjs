// Checks the rules of src/: the order of the layers, the use of the `@/` alias, and that only config
// names a realm.
import { readdirSync, readFileSync } from 'node:fs';
import { posix, resolve, sep } from 'node:path';
import { realms } from '../src/config/realm/realms.js';

/** A layer imports only from the layers before it. */
const LAYERS = [
  'utils',
  'config',
  'assets',
  'platform',
  'services',
  'api',
  'store',
  'navigation',
  'auth',
  'routing',
  'components',
  'screens',
  'app',
  'testing',
];
/**
 * The UI kit is part of `components`, which the layer order allows to import these, so they need a
 * rule of their own.
 */
const NOT_FOR_UI_KIT = ['store', 'navigation', 'auth', 'routing'];
const TEST_CODE = /^testing\/|\.(?:test|scripted)\.tsx?$/;
/**
 * Matches `import('…')` unless it follows `typeof` or is wrapped as in `lazyModule(() =>
 * import('…'))` or `vendorModule(…)`.
 */
const BARE_DYNAMIC_IMPORT = /(?<!typeof |(?:lazy|vendor)Module\(\s*\(\) =>\s*)\bimport\(\s*'/;
/**
 * Captures only specifiers that start with a dot or `@/`, in single quotes; packages are left
 * alone.
 */
const IMPORT = /\b(?:from\s+|import\s+|(?:import|require)\(\s*)'((?:\.|@\/)[^']*)'/g;

const getLayer = path => path.split('/')[0];
/**
 * 'screens/home/parts/Row.tsx' gives 'screens/home', and 'app/index.ts' gives 'app'.
 */
const getFeatureFolder = file => posix.dirname(file).split('/').slice(0, 2).join('/');

/** Returns the rule that an import breaks, if any. `file` is relative to src/. */
function findViolation(file, specifier) {
  const isAliased = specifier.startsWith('@/');
  const target = isAliased
    ? posix.normalize(specifier.slice(2))
    : posix.join(posix.dirname(file), specifier);

  // The added slashes keep 'screens/homeOld' from counting as inside 'screens/home'.
  const leavesFolder = !`${target}/`.startsWith(`${getFeatureFolder(file)}/`);
  // From screens/home/A.ts, '../login/B' leaves the folder and must become '@/screens/login/B'.
  // Climbing two levels is refused even within the folder.
  if (!isAliased && (leavesFolder || specifier.startsWith('../..'))) return `use '@/${target}'`;
  // Tests may import from any layer, but the alias rule above still holds for them.
  if (/\.test\.tsx?$/.test(file)) return undefined;

  const [from, to] = [getLayer(file), getLayer(target)];
  const unknown = [from, to].find(layer => !LAYERS.includes(layer));
  if (unknown) return `${unknown} is not a layer`;
  // Equal positions pass, so files of one layer may import each other.
  if (LAYERS.indexOf(to) > LAYERS.indexOf(from)) return `${from} may not import from ${to}`;
  if (file.startsWith('components/ui/') && NOT_FOR_UI_KIT.includes(to)) {
    return `the UI kit may not import from ${to}`;
  }
  return undefined;
}

const src = resolve(import.meta.dirname, '../src');
const violations = readdirSync(src, { recursive: true })
  .filter(file => /\.tsx?$/.test(file))
  .map(file => file.replaceAll(sep, '/'))
  .flatMap(file => {
    const source = readFileSync(resolve(src, file), 'utf8');
    const messages = [...source.matchAll(IMPORT)].flatMap(([, specifier]) => {
      const violation = findViolation(file, specifier);
      return violation ? `src/${file} imports '${specifier}': ${violation}` : [];
    });
    // Test code is exempt from the two checks below, not from the import rules.
    if (TEST_CODE.test(file)) return messages;
    if (BARE_DYNAMIC_IMPORT.test(source)) {
      messages.push(`src/${file}: write lazyModule(() => import(…)), which retries a failed load`);
    }
    // Finds an id only as a complete single-quoted string, and reports just the first per file.
    const realm = Object.keys(realms).find(id => source.includes(`'${id}'`));
    if (realm && getLayer(file) !== 'config') {
      messages.push(`src/${file} names ${realm}: ask getRealmConfig() for what differs instead`);
    }
    return messages;
  });

// The non-zero exit code makes a calling script or CI job fail.
if (violations.length > 0) {
  console.error(`${violations.join('\n')}\n\nLayers, lowest first: ${LAYERS.join(', ')}`);
  process.exit(1);
}
