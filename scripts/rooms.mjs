// Checks that each room of src/ imports only from the rooms before it.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';

const ROOMS = [
  'assets',
  'config',
  'platform',
  'services',
  'api',
  'store',
  'navigation',
  'components',
  'screens',
  'app',
  'testing',
];
const src = resolve(import.meta.dirname, '../src');
/**
 * Captures only paths that begin with a dot: a static import or export fills the first group, a
 * lazy import() the second, hence `from ?? lazily` below.
 */
const IMPORT =
  /(?:^|\n)\s*(?:import|export)\s(?:[^'";]*?\sfrom\s)?'(\.[^']+)'|import\('(\.[^']+)'\)/g;
const roomOf = path => relative(src, path).split(sep)[0];

const wrong = [];
for (const entry of readdirSync(src, { recursive: true })) {
  const file = join(src, entry);
  if (!/\.tsx?$/.test(file) || /\.test\.tsx?$/.test(file)) continue;
  for (const [, from, lazily] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const target = resolve(dirname(file), from ?? lazily);
    // Importing from the same or an earlier room passes: api (4) may import config (1), but not
    // store (5). A folder missing from ROOMS has index -1, so any room may import it, while it may
    // import no listed room.
    if (ROOMS.indexOf(roomOf(target)) > ROOMS.indexOf(roomOf(file))) {
      wrong.push(`${relative(src, file)} imports ${relative(src, target)}`);
    }
  }
}

if (wrong.length > 0) {
  console.error(
    `A room imports only from those before it (${ROOMS.join(', ')}):\n${wrong.join('\n')}`,
  );
  process.exit(1);
}
