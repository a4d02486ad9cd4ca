import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const [languages = [], , ...words] = readFileSync(join(__dirname, 'words.md'), 'utf8')
  .trim()
  .split('\n')
  .map(row =>
    row
      .slice(1, -1)
      .split('|')
      .map(cell => cell.trim()),
  );

/** What is translated into a language, given by its two letters; words.md has the table. */
export function translated(language: string): Record<string, string> {
  const column = languages.indexOf(language);
  if (column < 1) return {};
  return Object.fromEntries(words.map(cells => [cells[0], cells[column]]));
}
