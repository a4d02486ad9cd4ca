import { Provider } from 'react-redux';
import { getEnvVar } from '../config/environment';
import { AppScreenState, Screens } from '../config/screens';
import {
  buildRootLayout,
  hideNativeSplashScreen,
  NavigationState,
  NavigationStateListeners,
  navigateToGuestDestination,
  setDefaultNavigationOptions,
  showPartitionsPopUp,
  showPerformanceMonitorToolbar,
  showVideoOverlay,
} from '../navigation';
import { autoLogin, getInitialAuthScreen } from '../navigation/signIn';
import { appState } from '../platform/appState';
import type { AppState } from '../platform/appState/types';
import { dynamicModules } from '../platform/modules';
import { navigation } from '../platform/navigation';
import type { Props } from '../platform/navigation/types';
import { network } from '../platform/network';
import type { Reachability } from '../platform/network/types';
import { statusBar } from '../platform/statusBar';
import { registerScreens } from '../screens/registerScreens';
import {
  DependencyManager,
  DependencyManagerEvents,
  DeviceInfo,
} from '../services/dependencyManager';
import { SupportedFeatures } from '../services/features';
import { logError } from '../services/logError';
import { AuthenticationManager } from '../services/session';
import { formatLanguage } from '../services/translations';
import {
  getDefaultRealmLanguage,
  isSupportedLanguage,
} from '../services/translations/realmLanguages';
import {
  dispatchFetchLiveEvents,
  dispatchFetchMenu,
  dispatchFetchPromo,
  dispatchGenerateXeoToken,
  getStore,
} from '../store';
import { connectionType, update as updateConnection } from '../store/connectionState/actions';
import { setLanguage } from '../store/language/actions';
import { ProfileActions } from '../store/profile/actions';
import { getAppScreenState } from './appScreenState';
import {
  cast,
  consent,
  deepLinks,
  downloads,
  dynamicLinks,
  pushNotifications,
  realtime,
  shareplay,
} from './features';

/** Starts the app, and from then on keeps the right root on screen. There is one in a process. */
export class App {
  /** The state whose root is on screen. */
  appScreenState: AppScreenState = AppScreenState.LOADER;
  appState: AppState = 'active';
  /** Until the first launch is over, changes of the store choose no root. */
  isFirstLaunch = true;

  private launch: Promise<void> | undefined;
  private latestChange = 0;
  private hasListeners = false;

  constructor() {
    registerScreens(Provider, getStore());
    navigation.onAppLaunched(() => this.handleAppLaunched());
    navigation.onComponentDidAppear(event =>
      NavigationState.handleComponentDidAppear(event, this.appScreenState),
    );
    NavigationState.addEventListener(NavigationStateListeners.STACK_READY, () =>
      this.handleStackReady(),
    );
  }

  /** Comes again when the system builds the app's window anew, also during the first launch. */
  private async handleAppLaunched() {
    this.launch ??= this.launchOnce();
    await this.launch;
    showPerformanceMonitorToolbar();
    await this.startApp(false);
  }

  private async launchOnce() {
    await DeviceInfo.init();
    setDefaultNavigationOptions();
    this.setRoot(Screens.SPLASH);
    DependencyManager.addEventListener(
      DependencyManagerEvents.LOADING,
      this.notifyDependencyManagerLoadingState,
    );
    network.onChange(this.handleConnectivityChange);
    await DependencyManager.setup(getEnvVar('ENVIRONMENT') ?? undefined);
    await this.fetchRealmAndHandleTheme();
    realtime.setup();
    setDefaultNavigationOptions();
    await SupportedFeatures.setup();
    await autoLogin().catch(() => {});
    await dynamicModules.init();
    consent.init();
    this.setAppLanguage();
    this.checkHydrationStatus();
    downloads.start();
    getStore().subscribe(this.handleStoreUpdate);
    deepLinks.init();
    dynamicLinks.init();
    pushNotifications.init();
    if (SupportedFeatures.config.enableChromecast) cast.initialiseDeviceManager();
    this.isFirstLaunch = false;
  }

  async getStatus() {
    const signedIn = await AuthenticationManager.getState();
    return getAppScreenState(getStore().getState(), DependencyManager.getRealmData(), signedIn);
  }

  handleStoreUpdate = async () => {
    if (this.isFirstLaunch) return;
    const change = ++this.latestChange;
    const status = await this.getStatus();
    // A later change has its own answer on the way.
    if (change !== this.latestChange || status === this.appScreenState) return;
    this.appScreenState = status;
    await this.startApp(true);
  };

  /** Puts the root of the current state on screen. */
  async startApp(fetchOnEnter: boolean) {
    // The language may read the other way now, and the realm may have new colours.
    setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
    showVideoOverlay();
    hideNativeSplashScreen();
    statusBar.show();
    switch (this.appScreenState) {
      case AppScreenState.APP:
      case AppScreenState.GUEST:
        if (fetchOnEnter) await this.fetchForMainLayout();
        return navigation.setRoot(buildRootLayout(this.appScreenState));
      case AppScreenState.LOADER:
        return this.setRoot(Screens.SPLASH);
      case AppScreenState.THEME_SETUP_LOADER:
        return this.setRoot(Screens.SPLASH, { showThemeSetup: true });
      case AppScreenState.UPGRADE:
        return this.setRoot(Screens.UPGRADE);
      case AppScreenState.LOGIN: {
        const { screen, props } = getInitialAuthScreen();
        this.setRoot(screen, props, true);
        consent.askForConsent();
      }
    }
  }

  private async fetchForMainLayout() {
    await pushNotifications.handleFailedTokenRegistrations();
    dispatchFetchLiveEvents();
    dispatchFetchPromo();
    dispatchFetchMenu();
    dispatchGenerateXeoToken();
    if (this.appScreenState === AppScreenState.APP) showPartitionsPopUp();
  }

  /** Shows one screen, inside a stack when it is to open others. */
  setRoot(name: Screens, props: Props = {}, asStack = false) {
    const layout = { component: { name, passProps: { ...props, navigationType: 'root' } } };
    return navigation.setRoot(asStack ? { stack: { children: [layout] } } : layout);
  }

  /** The first screen of the main layout is up. */
  private handleStackReady() {
    const { APP, GUEST } = AppScreenState;
    if (this.appScreenState !== APP && this.appScreenState !== GUEST) return;
    navigateToGuestDestination();
    if (!this.hasListeners) appState.onChange(this.handleAppStateChange);
    this.handleInitialIntent();
    if (!this.hasListeners) {
      shareplay.onNewShareplayGroupSession();
      pushNotifications.createListeners();
    }
    this.hasListeners = true;
  }

  /** What opened the app: a link or a notification. */
  async handleInitialIntent() {
    await deepLinks.handleInitialUrl();
    dynamicLinks.handleInitialLink();
    pushNotifications.handleInitialNotification();
  }

  handleAppStateChange = (next: AppState) => {
    if (this.isFirstLaunch || next === this.appState) return;
    this.appState = next;
    if (next === 'active') {
      realtime.reconnect();
      cast.addChromecastEventListeners();
    } else {
      realtime.disconnect();
      cast.removeChromecastEventListeners();
    }
  };

  handleConnectivityChange = ({ isConnected, type }: Reachability) => {
    const { dispatch, getState } = getStore();
    const isOffline = !isConnected;
    if (isOffline !== getState().data.connectionState.isOffline) this.fetchRealmAndHandleTheme();
    dispatch(connectionType(type));
    dispatch(updateConnection(isOffline));
  };

  notifyDependencyManagerLoadingState = (dependencyManagerIsLoading: boolean) => {
    getStore().dispatch(ProfileActions.update({ dependencyManagerIsLoading }));
  };

  /** The realm as the backend has it now. Without it the app goes on with the one it holds. */
  async fetchRealmAndHandleTheme() {
    const { isConnected } = await network.fetch();
    if (!isConnected) return;
    try {
      await DependencyManager.getInstance()?.realmService.fetch();
    } catch (error) {
      logError({ message: 'ERROR:RealmFetchOrThemeSetup', stackTrace: JSON.stringify(error) });
    }
  }

  /** The user's language, else the device's, else the realm's first. */
  setAppLanguage() {
    const { dispatch, getState } = getStore();
    const preferred = getState().account.userPreferences.data.language;
    const language =
      [preferred, DeviceInfo.deviceLocale]
        .map(key => isSupportedLanguage(formatLanguage(key, '-', '_')))
        .find(match => match) ?? getDefaultRealmLanguage();
    if (language) dispatch(setLanguage(language));
  }

  /** What the device has kept may say otherwise about the network than the network does. */
  checkHydrationStatus() {
    const { getState, subscribe } = getStore();
    const unsubscribe = subscribe(async () => {
      if (!getState().services.persist.isHydrated) return;
      unsubscribe();
      this.handleConnectivityChange(await network.fetch());
    });
  }
}
