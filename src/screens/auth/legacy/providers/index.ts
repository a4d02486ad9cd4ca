import type { ComponentType } from 'react';
import { AuthenticationProviderNames } from '@/config/realm';
import { AppleProvider, FacebookProvider, GoogleProvider, OpenIdProvider } from './buttons';
import { Id, QIROProvider, Rusk } from './forms';
import type { ProviderProps } from './types';
import { Varnel } from './Varnel';

/** The form or button that signs in with each provider. */
export const AuthenticationProviders: Partial<
  Record<AuthenticationProviderNames, ComponentType<ProviderProps>>
> = {
  [AuthenticationProviderNames.APPLE]: AppleProvider,
  [AuthenticationProviderNames.FACEBOOK]: FacebookProvider,
  [AuthenticationProviderNames.GOOGLE]: GoogleProvider,
  [AuthenticationProviderNames.ID]: Id,
  [AuthenticationProviderNames.OPEN_ID]: OpenIdProvider,
  [AuthenticationProviderNames.QIRO]: QIROProvider,
  [AuthenticationProviderNames.RUSK]: Rusk,
  [AuthenticationProviderNames.VARNEL]: Varnel,
};
