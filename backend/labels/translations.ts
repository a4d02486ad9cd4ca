export const translations: Record<string, Record<string, string>> = {
  en_US: { tabHome: 'Home', tabBrowse: 'Browse', tabSearch: 'Search', tabSchedule: 'Schedule' },
};
