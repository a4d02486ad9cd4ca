import ar from './words/ar.json';
import de from './words/de.json';
import es from './words/es.json';
import fr from './words/fr.json';
import ja from './words/ja.json';
import pt from './words/pt.json';
import ru from './words/ru.json';

/** The labels of some languages, by their two letters. What is not there is said in English. */
export const words: Record<string, Record<string, string>> = {
  ar,
  de,
  // The app's own text for this tab is that of the schedule beside it.
  en: { tabEPG: 'Guide' },
  es,
  fr,
  ja,
  pt,
  ru,
};
