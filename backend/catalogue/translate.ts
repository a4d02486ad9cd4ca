import ar from './translations/ar.json';
import de from './translations/de.json';
import es from './translations/es.json';
import fr from './translations/fr.json';
import ja from './translations/ja.json';
import pt from './translations/pt.json';
import ru from './translations/ru.json';

/** Keyed by language, then by the English string. */
const translations: Record<string, Record<string, string>> = { ar, de, es, fr, ja, pt, ru };

export type Translate = (text: string) => string;

/** An untranslated string stays in English. */
export function createTranslator(language: string): Translate {
  const known = new Map(Object.entries(translations[language] ?? {}));
  return text => known.get(text) ?? text;
}

/** Replaces each {name} in a translated string. */
export const fill = (template: string, values: Record<string, string | number>) =>
  template.replace(/\{(\w+)\}/g, (_, name) => String(values[name]));
