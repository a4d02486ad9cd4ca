import { type AuthenticationProvider, AvailabilityState, IPartitionStatus } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { getPrimaryAuthProvider } from './realmProviders';

export function isPartitionEnabled() {
  const settings = DependencyManager.getRealmData()?.settings;
  return (
    settings?.partitionSettings?.status === IPartitionStatus.PARTITIONED &&
    settings.optionalPartitionsStatus === AvailabilityState.ENABLED
  );
}

export const getRegisterConfig = (provider: AuthenticationProvider) => ({
  providerName: provider.name,
  withConsent: DependencyManager.getRealmData()?.settings.signUpWithConsent,
  withPartitionsSteps: isPartitionEnabled(),
});

/** Prefetches what registration needs: countries, consent questions and partitions. */
export function preparePrimaryFlow() {
  const provider = getPrimaryAuthProvider();
  if (!provider) return;
  const config = getRegisterConfig(provider);
  getStore().dispatch(AuthenticationActions.prepareFlows({ provider, config }));
}
