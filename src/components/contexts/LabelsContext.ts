import { createContext } from 'react';

interface Labels {
  labels: Readonly<Record<string, string>>;
  activeLocale: string;
  updateActiveLocale?: () => void;
}

/** The labels of the statistics widgets, which do not depend on the app's store. */
export const LabelsContext = createContext<Labels>({
  labels: {},
  activeLocale: 'en_US',
  updateActiveLocale() {},
});
