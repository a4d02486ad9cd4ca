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

/** Hears how a change of the API environment goes on: begun, services built, settled. */
export const reportEnvironment =
  lateBound<(step: EnvironmentStep, environment: ApiEnvironment) => void>('reportEnvironment');

/** The app stays on the loader for this long, so that a change is seen. */
const SETTLING_TIME = 2000;
let settling: ReturnType<typeof setTimeout> | undefined;

/** Builds the services that live as long as the process, and holds them. */
export class DependencyManager {
  static instance: DependencyManager | undefined;
  static readonly eventCallbacks: Record<DependencyManagerEvent, Set<LoadingCallback>> = {
    [DependencyManagerEvents.LOADING]: new Set(),
  };

  constructor(
    private http: Http,
    readonly realmService: Realm,
    readonly storageService: AsyncStorageProvider,
  ) {}

  static async setup(environment: string = environmentConfig.ENVIRONMENT) {
    DependencyManager.report(DependencyManagerEvents.LOADING, true);
    DependencyManager.instance = await DependencyManager.instantiate(environment);
    DependencyManager.report(DependencyManagerEvents.LOADING, false);
    ApiDependencyManager.init(DependencyManager.instance);
  }

  /** The environment used last on this device goes before the one that is given. */
  static async instantiate(environment: string) {
    const stored = await new AsyncStorageProvider().get(StorageKeys.ENV);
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
    clearTimeout(settling);
    reportEnvironment('updating', environment);
    const storageService = await createStorageProviderService(
      buildConfig.VELK_REALM,
      apiKey(),
      environment,
    );
    const baseUrl = createURL(apiConfig, environment, defaultApiVersion, '');
    const httpService = createHttpService(storageService, baseUrl);
    reportEnvironment('update', environment);
    settling = setTimeout(() => reportEnvironment('updated', environment), SETTLING_TIME);
    return { storageService, httpService, baseUrl };
  }

  static getInstance() {
    return DependencyManager.instance;
  }

  static getRealmData() {
    return DependencyManager.instance?.realmService.data;
  }

  static async updateRealmFonts(language: string, region: string) {
    await DependencyManager.instance?.realmService.updateFonts(language, region);
  }

  static addEventListener(event: DependencyManagerEvent, callback: LoadingCallback) {
    DependencyManager.eventCallbacks[event].add(callback);
  }

  static removeEventListener(event: DependencyManagerEvent, callback: LoadingCallback) {
    DependencyManager.eventCallbacks[event].delete(callback);
  }

  private static report(event: DependencyManagerEvent, isLoading: boolean) {
    for (const callback of DependencyManager.eventCallbacks[event]) callback(isLoading);
  }

  get httpService() {
    return this.http;
  }

  /** What the realm says of the app on this platform. */
  get appSettings() {
    return this.realmService.data.appSettings[startupConfig.os];
  }

  async updateEnvironment(environment: ApiEnvironment) {
    const services = await DependencyManager.updateEnvironmentStore(environment);
    this.http = services.httpService;
    this.realmService.http = services.httpService;
    return services;
  }
}
