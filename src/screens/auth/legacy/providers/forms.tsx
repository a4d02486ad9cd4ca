import { LegacyAuthService } from '@/auth/legacy';
import { AuthenticationProviderNames } from '@/config/realm';
import { callErrorAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { FormContainer } from '../form';
import type { ProviderProps } from './types';

/** `authenticate` starts the session itself, unless the response lacks a token. */
function requireToken(body: unknown) {
  if (!Object(body).authorisationToken) throw new Error('missingToken');
}

const CredentialsForm = ({ componentId, name }: { componentId: string; name?: string }) => (
  <FormContainer
    componentId={componentId}
    buttonText={getLabel('login')}
    onSubmit={({ id = '', secret = '' }) => LegacyAuthService.authenticate({ id, secret }, name)}
    onSuccess={requireToken}
    onError={error => callErrorAlert(error, 'authentication')}
  />
);

export const Id = ({ componentId, accountLink }: ProviderProps) =>
  accountLink ? (
    <FormContainer
      isAccountLink
      componentId={componentId}
      buttonText={getLabel('link')}
      onSubmit={LegacyAuthService.socialLogin(accountLink)}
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
