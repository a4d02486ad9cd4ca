import ar from './words/ar.json';
import de from './words/de.json';
import es from './words/es.json';
import fr from './words/fr.json';
import ja from './words/ja.json';
import pt from './words/pt.json';
import ru from './words/ru.json';

/** What is said in other languages, by its English text. */
const words: Record<string, Record<string, string>> = { ar, de, es, fr, ja, pt, ru };

/** Says an English text in another language, where that is known. */
export function wordsIn(language: string) {
  const known = new Map(Object.entries(words[language] ?? {}));
  return (text: string) => known.get(text) ?? text;
}
