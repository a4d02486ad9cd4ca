import ar from './translations/ar.json';
import de from './translations/de.json';
import es from './translations/es.json';
import fr from './translations/fr.json';
import ja from './translations/ja.json';
import pt from './translations/pt.json';
import ru from './translations/ru.json';

/** Translated labels by two-letter language code. */
export const translations: Record<string, Record<string, string>> = {
  ar,
  de,
  en: {
    // The app leaves these labels to the realm.
    'continueWithVelk Identity': 'Continue with Velk Identity',
    welcome: 'Welcome',
    welcomeDescription: 'Choose how you want to sign in',
    // The built-in label for this tab is the same as the schedule tab's.
    tabEPG: 'Guide',
    // The built-in label does not name the partition.
    selectYourPartitionTitle: 'Select your {{partitionName}}',
  },
  es,
  fr,
  ja,
  pt,
  ru,
};
