import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The rows of words.md: a text in English, and the same in other languages. */
const [languages = [], , ...rows] = readFileSync(join(__dirname, 'words.md'), 'utf8')
  .trim()
  .split('\n')
  .map(row => row.split(' | ').map(cell => cell.replace(/^\| ?| ?\|$/g, '').trim()));

/** Says an English text in another language, where that is known. */
export function wordsIn(language: string) {
  const column = languages.indexOf(language);
  const words = new Map(rows.map(cells => [cells[0], cells[column] ?? '']));
  return (text: string) => (column > 0 && words.get(text)) || text;
}
