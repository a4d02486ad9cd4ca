import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { brands } from '../realms/brands';
import { getRealmLanguages } from '../realms/document';
import { getLabels } from './getLabels';

/** The app's labels in each of the realm's languages. */
export const labels: Domain = () => ({
  v2(api) {
    const getDocument = (realm: unknown) => {
      const brand = brands[String(realm)];
      if (!brand) throw new ApiError(404, 'REALM_NOT_FOUND', `Unknown realm: ${realm}`);
      const { name, tagline } = brand;
      const languages = getRealmLanguages(String(realm));
      const realmLabels = { signUpSplashSub: tagline, signUpStep3Title: `Welcome to ${name}` };
      return {
        default_locale: languages[0],
        selected_locale: languages[0],
        translations: Object.fromEntries(
          languages.map(locale => [locale, { ...getLabels(locale, brand.labels), ...realmLabels }]),
        ),
      };
    };
    api.get('/label', async ({ headers }) => getDocument(headers.realm));
    api.get<{ Params: { realm: string } }>('/label/:realm', async ({ params }) =>
      getDocument(params.realm),
    );
  },
});
