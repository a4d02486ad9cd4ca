/*
 * Serves the label document of a realm, named either in a header or in the path. Both routes share
 * one builder, which answers 404 for a realm without a brand and otherwise merges labels for each
 * language.
 */
import { ApiError } from '../apiError';
import { createTranslator } from '../catalogue/translate';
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
      const getRealmLabels = (locale: string) => {
        const translate = createTranslator(locale.slice(0, 2));
        // The sign-up texts come after the spread so that they win over labels with the same keys.
        // The name is filled in after translation, because the lookup needs the text with its
        // placeholder.
        return {
          ...getLabels(locale, brand.labels),
          signUpSplashSub: translate(tagline),
          signUpStep3Title: translate('Welcome to {name}').replace('{name}', name),
        };
      };
      return {
        default_locale: languages[0],
        selected_locale: languages[0],
        translations: Object.fromEntries(languages.map(locale => [locale, getRealmLabels(locale)])),
      };
    };
    api.get('/label', async ({ headers }) => getDocument(headers.realm));
    api.get<{ Params: { realm: string } }>('/label/:realm', async ({ params }) =>
      getDocument(params.realm),
    );
  },
});
