/*
 * Shows the form of one provider, either to log in or to link an existing account to a social one.
 * Both screens wrap the same form in the shared layout and differ in the path and in the props
 * they hand on. The presence of an account link switches the header texts.
 */
import type { LegacyAccountLink } from '@/api/legacyAuth';
import { useRealm } from '@/components/contexts/RealmContext';
import { AuthHeader } from '@/components/forms/frame';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { AuthenticationProviderNames } from '@/config/realm';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationLayout, LOGIN_PATHS } from './AuthenticationLayout';
import { AuthenticationProviders } from './providers';

export function LoginScreen({ componentId, provider }: ScreenComponentProps<typeof Screens.LOGIN>) {
  useBackHandler(componentId);
  return (
    <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.LOGIN} provider={provider}>
      <LoginForm componentId={componentId} provider={provider} />
    </AuthenticationLayout>
  );
}

export function AccountLinkContainer({
  componentId,
  accountLink,
}: ScreenComponentProps<typeof Screens.ACCOUNT_LINK>) {
  useBackHandler(componentId);
  return (
    <AuthenticationLayout
      componentId={componentId}
      path={LOGIN_PATHS.ACCOUNT_LINK}
      accountLink={accountLink}
    >
      <LoginForm componentId={componentId} accountLink={accountLink} />
    </AuthenticationLayout>
  );
}

interface LoginFormProps {
  componentId: string;
  provider?: AuthenticationProviderNames;
  accountLink?: LegacyAccountLink;
}

/**
 * A missing provider means ID, which is how the account link screen gets its form. The name is
 * taken out of the props, so the spread below passes on just componentId and accountLink.
 */
function LoginForm({ provider: name = AuthenticationProviderNames.ID, ...props }: LoginFormProps) {
  const record = useRealm().authenticationProviders.find(provider => provider.name === name);
  const Provider = AuthenticationProviders[name];
  // A provider that the realm doesn't list still gets a minimal record with no fields, so its
  // component can render. The key remounts the component when the name changes, which drops the
  // state of the previous form.
  return (
    <>
      <AuthHeader
        title={getLabel(props.accountLink ? 'linkExistingAccount' : 'login')}
        description={props.accountLink && getLabel('accountLinkDescription')}
      />
      {Provider && (
        <Provider key={name} provider={record ?? { name, order: 0, fields: [] }} {...props} />
      )}
    </>
  );
}
