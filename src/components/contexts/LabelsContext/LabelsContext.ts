import { createContext } from 'react';

interface Labels {
  labels: Readonly<Record<string, string>>;
  activeLocale: string;
  updateActiveLocale?: () => void;
}

/** The texts of the statistics widgets, which know nothing of the app. */
export const LabelsContext = createContext<Labels>({
  labels: {},
  activeLocale: 'en_US',
  updateActiveLocale() {},
});
