import * as sharedProviders from '@/auth/providers';
import type { AuthenticationProvider } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';

const getRealmProviders = () => DependencyManager.getRealmData()?.authenticationProviders ?? [];

export function getProvidersInfo(): sharedProviders.ProvidersInfo {
  const realmProviders = getRealmProviders();
  const supported = realmProviders.filter(({ name }) =>
    sharedProviders.FLOW_PROVIDERS.includes(name),
  );
  const info = sharedProviders.getProvidersInfo(supported.length > 0 ? supported : realmProviders);
  const providers = sharedProviders.FLOW_PROVIDERS.flatMap(id =>
    info.providers.filter(({ name }) => name === id),
  );
  return { ...info, providers, multipleProviders: providers.length > 1 };
}

export const getValidProviders = () => getProvidersInfo().providers;
export const getPrimaryAuthProvider = () => getProvidersInfo().primaryProvider;

export const getProviderByName = (name: string) =>
  getRealmProviders().find(provider => provider.name === name);

export const getProviderField = (
  name: string,
  fieldName: string,
): Partial<AuthenticationProvider['fields'][number]> =>
  getProviderByName(name)?.fields.find(field => field.fieldName === fieldName) ?? {};
