/*
 * Builds the storage, HTTP client and realm service for one API environment and keeps them in a
 * static instance. `setup` picks the environment, has the services built in that order, because
 * each needs the ones before it, and hands the result to ApiDependencyManager. A later
 * `updateEnvironment` runs the same storage and HTTP step but keeps the instance and its realm
 * service, swapping only their HTTP client. Loading listeners hear about `setup`, while
 * `reportEnvironment` follows each environment change.
 */
import { type ApiEnvironment, apiConfig, isApiEnvironment } from '@/config/api';
import { buildConfig } from '@/config/build';
import { startupConfig } from '@/config/device';
import { environmentConfig } from '@/config/environment';
import { builtInRealmDocument } from '@/config/realm';
import { createHttpService } from '@/services/http/createHttpService';
import { createURL, defaultApiVersion } from '@/services/http/createURL';
import type { Http } from '@/services/http/Http';
import { createRealmService } from '@/services/realm/createRealmService';
import type { Realm } from '@/services/realm/Realm';
import { lateBound } from '@/utils/lateBound';
import type { ValueOf } from '@/utils/valueOf';
import { ApiDependencyManager } from './ApiDependencyManager';
import { apiKey } from './apiKey';
import { AsyncStorageProvider, createStorageProviderService, StorageKeys } from './storage';

export const DependencyManagerEvents = { LOADING: 'loading' } as const;
type DependencyManagerEvent = ValueOf<typeof DependencyManagerEvents>;
type LoadingCallback = (isLoading: boolean) => void;

type EnvironmentStep = 'updating' | 'update' | 'updated';

/** Reports the steps of an API environment change: started, services built, finished. */
export const reportEnvironment =
  lateBound<(step: EnvironmentStep, environment: ApiEnvironment) => void>('reportEnvironment');

/** The loader stays up this long, so that the user notices an environment change. */
const ENVIRONMENT_UPDATED_DELAY = 2000;
/**
 * Shared by all environment changes, so that a new one can cancel the pending 'updated' report of
 * the last.
 */
let environmentUpdatedTimer: ReturnType<typeof setTimeout> | undefined;

/** The composition root: builds and holds the services that live as long as the process. */
export class DependencyManager {
  static instance: DependencyManager | undefined;
  /**
   * A set keeps a callback once, however often it is added, so one removal is enough.
   */
  static readonly eventCallbacks: Record<DependencyManagerEvent, Set<LoadingCallback>> = {
    [DependencyManagerEvents.LOADING]: new Set(),
  };

  constructor(
    private http: Http,
    readonly realmService: Realm,
    readonly storageService: AsyncStorageProvider,
  ) {}

  static async setup(environment: string = environmentConfig.ENVIRONMENT) {
    DependencyManager.emit(DependencyManagerEvents.LOADING, true);
    DependencyManager.instance = await DependencyManager.instantiate(environment);
    DependencyManager.emit(DependencyManagerEvents.LOADING, false);
    ApiDependencyManager.init(DependencyManager.instance);
  }

  /** The environment last used on this device takes precedence over the given one. */
  static async instantiate(environment: string) {
    // Read through a provider of its own, because the storage service proper is created for an
    // environment that isn't known yet.
    const stored = await new AsyncStorageProvider().get(StorageKeys.ENV);
    // The first valid name wins, and `startupConfig.env` comes before the stored one. Unknown
    // names are skipped: with "beta" stored, the given environment is tried next, and 'production'
    // is the last resort.
    const { storageService, httpService } = await DependencyManager.updateEnvironmentStore(
      [startupConfig.env, stored, environment].find(isApiEnvironment) ?? 'production',
    );
    const realmService = await createRealmService(
      builtInRealmDocument,
      buildConfig.VELK_REALM,
      httpService,
      storageService,
    );
    return new DependencyManager(httpService, realmService, storageService);
  }

  static async updateEnvironmentStore(environment: ApiEnvironment) {
    // Cancelled before anything is awaited, so an earlier change can't report 'updated' in the
    // middle of this one. With changes at 0 and 1500 ms, the only 'updated' comes at about 3500
    // ms, for the second.
    clearTimeout(environmentUpdatedTimer);
    reportEnvironment('updating', environment);
    const storageService = await createStorageProviderService(
      buildConfig.VELK_REALM,
      apiKey(),
      environment,
    );
    const baseUrl = createURL(apiConfig, environment, defaultApiVersion, '');
    const httpService = createHttpService(storageService, baseUrl);
    reportEnvironment('update', environment);
    // Not awaited: the caller gets the new services at once, and only the final report is delayed.
    environmentUpdatedTimer = setTimeout(
      () => reportEnvironment('updated', environment),
      ENVIRONMENT_UPDATED_DELAY,
    );
    return { storageService, httpService, baseUrl };
  }

  /**
   * Undefined until the first `setup` has built the services, so callers have to allow for that.
   */
  static getInstance() {
    return DependencyManager.instance;
  }

  static getRealmData() {
    return DependencyManager.instance?.realmService.data;
  }

  /**
   * Does nothing while there is no instance.
   */
  static async updateRealmFonts(language: string, region: string) {
    await DependencyManager.instance?.realmService.updateFonts(language, region);
  }

  static addEventListener(event: DependencyManagerEvent, callback: LoadingCallback) {
    DependencyManager.eventCallbacks[event].add(callback);
  }

  static removeEventListener(event: DependencyManagerEvent, callback: LoadingCallback) {
    DependencyManager.eventCallbacks[event].delete(callback);
  }

  private static emit(event: DependencyManagerEvent, isLoading: boolean) {
    for (const callback of DependencyManager.eventCallbacks[event]) callback(isLoading);
  }

  /**
   * Reads the field on each access, so holders of this instance see the client that
   * `updateEnvironment` put in place.
   */
  get httpService() {
    return this.http;
  }

  /** The realm's app settings for the current platform. */
  get appSettings() {
    return this.realmService.data.appSettings[startupConfig.os];
  }

  /**
   * Both references must change together, or the realm service would go on calling the previous
   * environment. ApiDependencyManager holds this same object after `setup`, so `http()` returns
   * the new client without another `init`.
   */
  async updateEnvironment(environment: ApiEnvironment) {
    const services = await DependencyManager.updateEnvironmentStore(environment);
    this.http = services.httpService;
    this.realmService.http = services.httpService;
    return services;
  }
}
