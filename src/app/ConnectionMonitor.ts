import { network } from '@/platform/network';
import type { Reachability } from '@/platform/network/types';
import { DependencyManager } from '@/services/dependencyManager';
import { isUnreachable } from '@/services/http/HttpError';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getStore } from '@/store';
import { connectionType, update } from '@/store/connectionState/slice';

/** The delay doubles: a lost request is retried soon, and a backend that is down is not flooded. */
const INITIAL_RETRY_DELAY = 1000;
const MAX_RETRY_DELAY = 30_000;
/** For a backend that responds, but without a valid document. */
const MAX_DOCUMENT_RETRY_DELAY = 600_000;

/**
 * Mirrors the network state in the store, and fetches the realm: at launch, after a failed fetch,
 * and whenever the device goes back online.
 */
export class ConnectionMonitor {
  /** The last realm request got no response from the backend, so other requests would get none either. */
  isBackendUnreachable = false;

  /** Not read from the store, because a log-out resets the store to "online". */
  private isOffline = false;
  private hasPublished = false;
  private retryDelay = INITIAL_RETRY_DELAY;
  private retryTimer?: ReturnType<typeof setTimeout>;

  /** `onReconnect` runs after each successful realm fetch that this monitor started by itself. */
  constructor(private readonly onReconnect: () => void) {}

  watchNetwork() {
    network.onChange(this.handleConnectivityChange);
  }

  /** Publishes the network state when the store lacks it: after hydration, and after a log-out. */
  checkHydrationStatus() {
    const { getState, subscribe } = getStore();
    let wasHydrated = false;
    subscribe(() => {
      const { data, services } = getState();
      const isHydrating = !wasHydrated && services.persist.isHydrated;
      wasHydrated ||= isHydrating;
      const isStale = this.hasPublished && !data.connectionState.network.type;
      if (isStale) this.hasPublished = false;
      if (isHydrating || isStale) network.fetch().then(this.handleConnectivityChange);
    });
  }

  /** Returns whether it succeeded. A failed fetch is retried in the background, and logged once. */
  async fetchRealm() {
    clearTimeout(this.retryTimer);
    this.isOffline = !(await network.fetch()).isConnected;
    this.isBackendUnreachable = this.isOffline;
    if (this.isOffline) return false;
    try {
      await DependencyManager.getInstance()?.realmService.fetch();
      this.retryDelay = INITIAL_RETRY_DELAY;
      return true;
    } catch (error) {
      this.isBackendUnreachable = isUnreachable(error);
      if (this.retryDelay === INITIAL_RETRY_DELAY) {
        const stackTrace = JSON.stringify(summarizeError(error));
        LoggerService.logError({ message: 'ERROR:RealmFetchOrThemeSetup', stackTrace });
      }
      const maxDelay = this.isBackendUnreachable ? MAX_RETRY_DELAY : MAX_DOCUMENT_RETRY_DELAY;
      const delay = Math.min(this.retryDelay, maxDelay);
      this.retryTimer = setTimeout(() => this.refetchRealm(), delay);
      this.retryDelay = 2 * delay;
      return false;
    }
  }

  private async refetchRealm() {
    if (await this.fetchRealm()) this.onReconnect();
  }

  private handleConnectivityChange = ({ isConnected, type }: Reachability) => {
    const isOffline = !isConnected;
    if (isOffline !== this.isOffline) {
      this.isOffline = isOffline;
      this.retryDelay = INITIAL_RETRY_DELAY;
      this.refetchRealm();
    }
    const { dispatch } = getStore();
    dispatch(connectionType(type));
    dispatch(update(isOffline));
    this.hasPublished = true;
  };
}
