import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { getRealmLanguages } from '../realms/document';
import { identities } from '../realms/identities';
import { getLabels } from './getLabels';

/** Every text of the app, in the languages of the realm. */
export const labels: Domain = () => ({
  v2(api) {
    const documentOf = (realm: unknown) => {
      const identity = identities[String(realm)];
      if (!identity) throw new ApiError(404, 'REALM_NOT_FOUND', `There is no realm ${realm}`);
      const { name, programme } = identity;
      const languages = getRealmLanguages(String(realm));
      const ownTexts = { signUpSplashSub: programme, signUpStep3Title: `Welcome to ${name}` };
      return {
        default_locale: languages[0],
        selected_locale: languages[0],
        translations: Object.fromEntries(
          languages.map(locale => [locale, { ...getLabels(locale), ...ownTexts }]),
        ),
      };
    };
    api.get('/label', async ({ headers }) => documentOf(headers.realm));
    api.get<{ Params: { realm: string } }>('/label/:realm', async ({ params }) =>
      documentOf(params.realm),
    );
  },
});
