/*
 * Builds the sign-in forms that take an id and a secret. A submit goes through `logIn` to
 * `LegacyAuthService.authenticate`, and a success goes on to `handleLoginSuccess`. The `Id` form
 * has a second use: given an account link, it submits through `socialLogin` instead, to link that
 * social account.
 */
import { LegacyAuthService } from '@/auth/legacy';
import { handleLoginSuccess } from '@/auth/pushPermission';
import { AuthenticationProviderNames } from '@/config/realm';
import { callErrorAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import type { FormRequestBody } from '@/store/legacyForm/types';
import { FormContainer } from '../form';
import type { ProviderProps } from './types';

/**
 * Fields left out of the body are sent as empty strings. Without `provider`, as in the `Id` form,
 * the service gets undefined for it.
 */
async function logIn({ id = '', secret = '' }: FormRequestBody, provider?: string) {
  const result = await LegacyAuthService.authenticate({ id, secret }, provider);
  // `Object` turns a null or undefined result into `{}`, so the destructuring cannot throw.
  // `response` is then undefined, the token check is skipped and the result is returned as it
  // came.
  const { response, parsedData } = Object(result);
  // No session has started, so this must not count as a success.
  if (response?.ok && !parsedData.authorisationToken) throw new Error('missingToken');
  return result;
}

const CredentialsForm = ({ componentId, name }: { componentId: string; name?: string }) => (
  <FormContainer
    componentId={componentId}
    buttonText={getLabel('login')}
    onSubmit={body => logIn(body, name)}
    onSuccess={handleLoginSuccess}
    onError={error => callErrorAlert(error, 'authentication')}
  />
);

/**
 * The account link decides the form: with one, the button says "link" and errors are reported as
 * `socialAuthentication`; without one, it is the plain login with `authentication` errors.
 */
export const Id = ({ componentId, accountLink }: ProviderProps) =>
  accountLink ? (
    <FormContainer
      isAccountLink
      componentId={componentId}
      buttonText={getLabel('link')}
      onSubmit={LegacyAuthService.socialLogin(accountLink)}
      onSuccess={handleLoginSuccess}
      onError={error => callErrorAlert(error, 'socialAuthentication')}
    />
  ) : (
    <CredentialsForm componentId={componentId} />
  );

export const Rusk = ({ componentId }: ProviderProps) => (
  <CredentialsForm componentId={componentId} name={AuthenticationProviderNames.RUSK} />
);

export const QIROProvider = ({ componentId }: ProviderProps) => (
  <CredentialsForm componentId={componentId} name={AuthenticationProviderNames.QIRO} />
);
