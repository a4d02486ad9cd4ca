/*
 * Builds what the sign-up form needs before anyone has an account: the consents to show and the
 * countries to choose from. Both answers are made anew for each request, because their texts and
 * order depend on its language and the consent links are made from the request. The constants
 * above the routes are templates that the handlers copy and never change.
 */
import type { FastifyRequest } from 'fastify';
import type { AddressField } from '@/api/authentication';
import { countriesData } from '@/store/authentication/countriesData';
import { getRequestTranslator } from '../catalogue/catalogueCache';
import { fill } from '../catalogue/translate';
import type { Domain } from '../domain';
import { getPageUrl } from '../pages/pages';
import { STATES } from './states';

const LINE_1 = { fieldName: 'line1', label: 'addressLine1', required: true };
const POSTAL_CODE = { fieldName: 'postalCode', label: 'addressCountryPostCode', required: true };
/**
 * Has no list of values itself. US and CA add theirs to a copy, while AU uses it as it stands.
 */
const STATE = { fieldName: 'administrativeLevel1', label: 'addressCountryState', required: true };

/** The required fields of a postal address, by country. */
const ADDRESS_FIELDS: Record<string, AddressField[]> = {
  US: [{ ...STATE, acceptableValues: STATES.US }, POSTAL_CODE],
  AU: [STATE, POSTAL_CODE],
  CA: [{ ...STATE, acceptableValues: STATES.CA }, POSTAL_CODE],
  DE: [POSTAL_CODE],
  ES: [POSTAL_CODE],
  FR: [POSTAL_CODE],
  GB: [LINE_1, POSTAL_CODE],
};

/**
 * Labels and texts are passed to the translator as they are written here, so a changed wording
 * also changes what it looks up. `{terms}` and `{privacy}` are filled in afterwards.
 */
const CONSENTS = [
  {
    fieldName: 'termsAndConditions',
    fieldType: 'BINARY_CHOICE',
    label: 'Terms and conditions',
    text: 'I accept the [terms and conditions]({terms}).',
    required: true,
    defaultValue: 'false',
  },
  {
    fieldName: 'marketing',
    fieldType: 'BINARY_CHOICE',
    label: 'News and offers',
    text: 'Send me news and offers by e-mail.',
    required: false,
    defaultValue: 'false',
  },
  {
    fieldName: 'privacy',
    fieldType: 'TEXT',
    label: 'Privacy',
    text: 'How we use your data is explained in our [privacy notice]({privacy}).',
    required: false,
  },
];

function getConsents(request: FastifyRequest) {
  const translate = getRequestTranslator(request);
  const links = { terms: getPageUrl(request, 'terms'), privacy: getPageUrl(request, 'privacy') };
  // Translation comes before filling: the translator has to see the text with its placeholder, not
  // with a link that depends on the request.
  return CONSENTS.map(consent => ({
    ...consent,
    label: translate(consent.label),
    text: fill(translate(consent.text), links),
  }));
}

/** The consents and countries of the sign-up form. */
export const signUpForm: Domain = () => ({
  v2(api) {
    api.get('/consent-prompt', async request => ({
      fields: getConsents(request),
      outsideAllowedTerritories: false,
      usingVpnOnDisallowingRealm: false,
    }));
  },
  v3(api) {
    api.get('/i18n/country-codes', async ({ headers }) => {
      // Takes the first language only: `de-DE,en;q=0.9` gives `de`. The word boundary rejects
      // three-letter codes, so `fil` falls back to `en` instead of becoming `fi`, as does a
      // missing header.
      const language = /^[a-z]{2}\b/.exec(headers['accept-language'] ?? '')?.[0] ?? 'en';
      const names = new Intl.DisplayNames(language, { type: 'region' });
      const countries = Object.keys(countriesData).map(code => ({
        iso3166alpha2: code,
        name: names.of(code) ?? code,
        addressRequiredFields: ADDRESS_FIELDS[code] ?? [],
      }));
      // Sorts by the rules of the caller's language, so that German lists Österreich among the
      // names with O and not after Z. The array is fresh from `map`, so sorting it in place
      // affects nothing else.
      return {
        countries: countries.sort((a, b) => a.name.localeCompare(b.name, language)),
        callerCountryCode: 'US',
      };
    });
  },
});
