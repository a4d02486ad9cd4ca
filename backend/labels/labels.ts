import type { Domain } from '../domain';
import { translations } from './translations';

export const labels: Domain = () => ({
  v2(api) {
    const document = { default_locale: 'en_US', selected_locale: 'en_US', translations };
    api.get('/label', async () => document);
    api.get('/label/:realm', async () => document);
  },
});
