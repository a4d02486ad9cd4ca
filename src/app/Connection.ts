import { network } from '@/platform/network';
import type { Reachability } from '@/platform/network/types';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getStore } from '@/store';
import { connectionType, update } from '@/store/connectionState/actions';
import { fetchRealmAndTheme } from './theme';

/** A single request can get lost; a backend that is down is not to be asked all the time. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** Fetches the realm at the start, and again until it is there and whenever the network is back. */
export class Connection {
  /** The backend did not answer last time: the app goes on with the realm that it holds. */
  isOutOfReach = false;

  private pause = FIRST_PAUSE;
  private retry?: ReturnType<typeof setTimeout>;

  /** `onReturn` hears of every realm that comes after the one of the start. */
  constructor(private readonly onReturn: () => void) {}

  watch() {
    network.onChange(this.handleChange);
  }

  async fetchRealm(isLaunching = true) {
    clearTimeout(this.retry);
    const { isConnected } = await network.fetch();
    this.isOutOfReach = !isConnected;
    if (!isConnected) return;
    try {
      await fetchRealmAndTheme(isLaunching);
      this.pause = FIRST_PAUSE;
    } catch (error) {
      this.isOutOfReach = true;
      const stackTrace = JSON.stringify(summarizeError(error));
      LoggerService.logError({ message: 'ERROR:RealmFetchOrThemeSetup', stackTrace });
      this.retry = setTimeout(() => this.fetchAgain(), this.pause);
      this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
    }
  }

  private async fetchAgain() {
    await this.fetchRealm(false);
    if (!this.isOutOfReach) this.onReturn();
  }

  private handleChange = ({ isConnected, type }: Reachability) => {
    const { dispatch, getState } = getStore();
    const isOffline = !isConnected;
    if (isOffline !== getState().data.connectionState.isOffline) {
      this.pause = FIRST_PAUSE;
      this.fetchAgain();
    }
    dispatch(connectionType(type));
    dispatch(update(isOffline));
  };

  /** Only changes are reported: an app that starts without a network has not heard of it yet. */
  checkOnceHydrated() {
    const { getState, subscribe } = getStore();
    const unsubscribe = subscribe(async () => {
      if (!getState().services.persist.isHydrated) return;
      unsubscribe();
      this.handleChange(await network.fetch());
    });
  }
}
