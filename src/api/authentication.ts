import {
  type AuthenticationProvider,
  AuthenticationProviderNames,
  FieldTypes,
} from '@/config/realm';
import { http } from '@/services/dependencyManager';
import { HTTPHeaders, type HttpRequestOptions } from '@/services/http';
import { authTokensSchema, NO_TOKENS } from '@/services/session';
import * as s from '@/utils/schema';
import { endPoints, getApiUrl, path } from './endPoints';
import { parseBody } from './responseBody';
import type { SocialLoginParams } from './socialSignIn';

export interface Credentials {
  id: string;
  secret: string;
}

export interface ConsentAnswer {
  answer: boolean;
  /** The `fieldName` of the consent question. */
  promptField: string;
}

export interface RegistrationRequest {
  email: string;
  secret: string;
  meta_fields?: Record<string, unknown>;
  /** The chosen values, by the mapping key of their partition. */
  partitionData?: Record<string, string[]>;
  consentAnswers?: ConsentAnswer[];
}

/** An optional field overrides the app's default for this address field. */
const addressFieldSchema = s.object({
  fieldName: s.string,
  fieldType: s.optional(s.oneOf(FieldTypes)),
  /** The label key that the legacy form uses. */
  label: s.optionalString,
  fieldLabel: s.optionalString,
  invalidMessageLabel: s.optionalString,
  isRequiredMessageLabel: s.optionalString,
  order: s.optional(s.number),
  required: s.optionalBoolean,
  serverValidated: s.optionalBoolean,
  regexValidation: s.optionalString,
  acceptableValues: s.optional(s.array(s.object({ value: s.string, displayName: s.string }))),
});

export type AddressField = s.Infer<typeof addressFieldSchema>;

const countryListSchema = s.object({
  countries: s.array(
    s.object({
      iso3166alpha2: s.string,
      name: s.string,
      addressRequiredFields: s.arrayOrEmpty(addressFieldSchema),
    }),
  ),
  /** The country of the client's IP address. */
  callerCountryCode: s.optionalString,
});
export type CountryListResponse = s.Infer<typeof countryListSchema>;
export type Country = CountryListResponse['countries'][number] & {
  countryCallingCode?: string;
  flag?: string;
};

const consentFieldSchema = s.object({
  fieldName: s.string,
  /** "BINARY_CHOICE" is a yes/no question; other types are informational. */
  fieldType: s.string,
  label: s.stringOrEmpty,
  text: s.optionalString,
  required: s.optionalBoolean,
  /**
   * "false" means no; any other value means yes. A boolean false is converted, because dropping it
   * could pre-select the consent.
   */
  defaultValue: s.optional(s.either(s.string, s.map(s.boolean, String))),
});
export type ConsentPromptField = s.Infer<typeof consentFieldSchema>;

const consentPromptSchema = s.object({
  fields: s.array(consentFieldSchema),
  outsideAllowedTerritories: s.optionalBoolean,
  usingVpnOnDisallowingRealm: s.optionalBoolean,
});
export type ConsentPromptResponse = s.Infer<typeof consentPromptSchema>;

const authUriSchema = s.object({ authorisationUri: s.optionalString });

/** A registration that awaits confirmation returns no tokens, so `acceptTokens` requires them. */
export const tokensResponseSchema = s.withDefault(authTokensSchema, NO_TOKENS);

const WITHOUT_TOKEN: HttpRequestOptions = { useAuth: false };

/** A social sign-in sends only the token of the account to link to, if there is one. */
export const getAuthorizationHeaders = (linkToken?: string | null): HttpRequestOptions => ({
  ...WITHOUT_TOKEN,
  ...(linkToken && { headers: { [HTTPHeaders.AUTHORIZATION]: `Bearer ${linkToken}` } }),
});

export type SocialProvider = Pick<AuthenticationProvider, 'name' | 'openIdClientName'>;

function getSocialPath({ name, openIdClientName = '' }: SocialProvider) {
  switch (name) {
    case AuthenticationProviderNames.APPLE:
      return endPoints.apple;
    case AuthenticationProviderNames.FACEBOOK:
      return endPoints.facebook;
    case AuthenticationProviderNames.GOOGLE:
      return endPoints.google;
    case AuthenticationProviderNames.OPEN_ID:
      return path(endPoints.openId, openIdClientName, 'token');
    default:
      return undefined;
  }
}

const postSignIn = (url: string, body?: object, options?: HttpRequestOptions) =>
  parseBody(tokensResponseSchema, http().post(url, body, options), 'sign-in');

export const AuthenticationApi = {
  login: (credentials: Credentials) => postSignIn(endPoints.authenticate, credentials),
  loginWithQIRO: (credentials: Credentials) => postSignIn(endPoints.qiro, credentials),
  loginAsGuest: () => postSignIn(endPoints.guest, undefined, WITHOUT_TOKEN),

  /** Returns undefined for a provider that is not a social one. */
  async loginAndLinkAccounts(
    provider: SocialProvider,
    params: SocialLoginParams,
    linkToken?: string | null,
  ) {
    const url = getSocialPath(provider);
    return url ? postSignIn(url, params, getAuthorizationHeaders(linkToken)) : undefined;
  },

  registerUser: (request: RegistrationRequest, options = WITHOUT_TOKEN) =>
    postSignIn(endPoints.registerUser, request, options),
  registerUserWithProvider: (
    request: RegistrationRequest,
    provider: string,
    options = WITHOUT_TOKEN,
  ) => postSignIn(path(endPoints.registerUser, provider), request, options),

  async resetPassword({ id, providerName }: { id: string; providerName: string }) {
    const body = providerName === AuthenticationProviderNames.ID ? { id } : { id, providerName };
    await http().post(endPoints.resetPassword, body, WITHOUT_TOKEN);
  },

  getConsentLabels: () =>
    parseBody(consentPromptSchema, http().get('/consent-prompt'), 'consent prompt'),

  getCountryList: () =>
    parseBody(countryListSchema, http().get(getApiUrl('v3', '/i18n/country-codes')), 'countries'),

  async getOpenIdAuthorisationLink(clientName: string) {
    const url = path(endPoints.openId, clientName, 'auth-uri');
    const { authorisationUri } = await parseBody(authUriSchema, http().get(url), 'OpenID link');
    return authorisationUri;
  },
};
