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
  showToast,
  showVideoOverlay,
} from '../navigation';
import {
  areGuestsAllowed,
  autoLogin,
  checkInGuest,
  getInitialAuthScreen,
} from '../navigation/signIn';
import { appState } from '../platform/appState';
import type { AppState } from '../platform/appState/types';
import { eventManager } from '../platform/events';
import { dynamicModules } from '../platform/modules';
import { navigation } from '../platform/navigation';
import type { Options, Props } from '../platform/navigation/types';
import { network } from '../platform/network';
import type { Reachability } from '../platform/network/types';
import { statusBar } from '../platform/statusBar';
import { registerScreens } from '../screens/registerScreens';
import {
  DependencyManager,
  DependencyManagerEvents,
  DeviceInfo,
  onTokensWritten,
} from '../services/dependencyManager';
import { errorFacts } from '../services/errorFacts';
import { SupportedFeatures } from '../services/features';
import { LoggerService } from '../services/logger';
import { PerformanceMonitor } from '../services/performance';
import { WebSocketManager } from '../services/realtime';
import { AuthenticationManager, type AuthState } from '../services/session';
import { restoreTheme, setupTheme, ThemeSetupEvent } from '../services/theme';
import { getLabel } from '../services/translations';
import { isE2E } from '../services/utilities';
import {
  dispatchFetchLiveEvents,
  dispatchFetchMenu,
  dispatchFetchPromo,
  dispatchGenerateXeoToken,
  getStore,
} from '../store';
import { connectionType, update as updateConnection } from '../store/connectionState/actions';
import { ProfileActions } from '../store/profile/actions';
import { pubnubChannels, pubnubConfig } from '../store/realtime';
import { ThemeActions } from '../store/theme/actions';
import { getAppScreenState } from './appScreenState';
import { attempt, insist } from './attempt';
import * as features from './features';
import { setAppLanguage } from './setAppLanguage';
import { watchStorage } from './storageNotice';

/** A slow backend keeps nobody on the splash for longer: the sign-in then goes on behind the app. */
const SIGN_IN_PATIENCE = 10_000;
/** A backend that is down can come back while the network stays as it is. */
const RETRY_PAUSE = 30_000;

const { APP, GUEST, LOADER, LOGIN, THEME_SETUP_LOADER, UPGRADE } = AppScreenState;

/** Starts the app, and from then on keeps the right root on screen. There is one in a process. */
export class App {
  /** The state whose root is on screen. */
  appScreenState: AppScreenState = LOADER;
  appState: AppState = 'active';
  /** Until the first launch is over, changes of the store choose no root. */
  isFirstLaunch = true;

  private launching?: Promise<void>;
  private latestChange = 0;
  /** What the stored tokens say, since they were last written. */
  private session?: Promise<AuthState>;
  private hasListeners = false;
  /** The realm's own pictures and fonts are there, if only those of last time. */
  private hasTheme = false;
  /** Set while the backend has failed to send the realm. */
  private retry?: ReturnType<typeof setTimeout>;

  constructor() {
    registerScreens(Provider, getStore());
    PerformanceMonitor.measurePreJSBootTime();
    if (SupportedFeatures.config.enableThemeSetup) {
      eventManager.addListener(ThemeSetupEvent.BEGIN, this.themeSetupBegin);
      eventManager.addListener(ThemeSetupEvent.SUCCESS, this.themeSetupSuccess);
    }
    onTokensWritten(() => {
      this.session = undefined;
    });
    navigation.onAppLaunched(this.handleAppLaunched);
    navigation.onComponentDidAppear(event =>
      NavigationState.handleComponentDidAppear(event, this.appScreenState),
    );
    NavigationState.addEventListener(NavigationStateListeners.STACK_READY, this.handleStackReady);
  }

  /** Comes again when the system builds the app's window anew, also during the first launch. */
  private handleAppLaunched = async () => {
    this.launching ??= this.launch();
    await this.launching;
    showPerformanceMonitorToolbar();
    this.startApp(false);
    this.handleStoreUpdate();
  };

  private async launch() {
    watchStorage();
    await attempt(DeviceInfo.init);
    setDefaultNavigationOptions();
    if (SupportedFeatures.config.enableThemeSetup) {
      await attempt(async () => {
        this.hasTheme = await restoreTheme();
      });
    }
    this.setRoot(Screens.SPLASH);
    DependencyManager.addEventListener(
      DependencyManagerEvents.LOADING,
      this.notifyDependencyManagerLoadingState,
    );
    network.onChange(this.handleConnectivityChange);
    await insist(() => DependencyManager.setup(getEnvVar('ENVIRONMENT') ?? undefined));
    // From here on our own splash can be drawn.
    hideNativeSplashScreen();
    // What the realm sends can be what fails, so a retry fetches it anew.
    await insist(async () => {
      await this.fetchRealmAndHandleTheme();
      await SupportedFeatures.setup();
    });
    attempt(() => this.openRealtime());
    setDefaultNavigationOptions();
    await this.signIn();
    await attempt(dynamicModules.init);
    features.consent.init();
    if (SupportedFeatures.config.enableNewAuthflow) features.signInFlows.preparePrimaryFlow();
    setAppLanguage();
    this.checkHydrationStatus();
    features.downloads.start();
    getStore().subscribe(this.handleStoreUpdate);
    features.deepLinks.init();
    features.dynamicLinks.init();
    features.pushNotifications.init();
    if (SupportedFeatures.config.enableChromecast) features.cast.initialiseDeviceManager();
    this.isFirstLaunch = false;
  }

  private openRealtime() {
    WebSocketManager.setup({ pubnubConfig, dispatch: getStore().dispatch });
    if (!isE2E()) WebSocketManager.subscribeToChannels(pubnubChannels.liveWithHandlers());
  }

  /** Whoever cannot be signed in sees what the stored tokens allow. */
  private async signIn() {
    const signedIn = autoLogin().catch(() => {});
    // Above the splash, which the sign-in has brought up.
    if (this.retry) showToast(getLabel('connectionError'), 'LONG');
    await Promise.race([signedIn, new Promise(resolve => setTimeout(resolve, SIGN_IN_PATIENCE))]);
  }

  /** The state that the app should show now. */
  async getStatus() {
    this.session ??= AuthenticationManager.getState();
    const session = await this.session;
    return getAppScreenState(getStore().getState(), DependencyManager.getRealmData(), session);
  }

  /** Runs after every action, so it does next to nothing while the state stays. */
  handleStoreUpdate = async () => {
    if (this.isFirstLaunch) return;
    const change = ++this.latestChange;
    // Actions come in groups, of which only the last one counts.
    await Promise.resolve();
    if (change !== this.latestChange) return;
    const status = await this.getStatus();
    if (change !== this.latestChange || status === this.appScreenState) return;
    this.appScreenState = status;
    this.startApp(true);
  };

  /** Puts the root of the current state on screen. */
  startApp(fetchOnEnter: boolean) {
    // The language may read the other way now, and the realm may have new colours.
    setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
    showVideoOverlay();
    hideNativeSplashScreen();
    statusBar.show();
    switch (this.appScreenState) {
      case APP:
      case GUEST:
        if (fetchOnEnter) this.enterMainLayout();
        return this.app(this.appScreenState === GUEST);
      case LOADER:
        return this.setRoot(Screens.SPLASH);
      case THEME_SETUP_LOADER:
        return this.setRoot(Screens.SPLASH, { showThemeSetup: true });
      case UPGRADE:
        return this.setRoot(Screens.UPGRADE);
      case LOGIN: {
        const { screen, props } = getInitialAuthScreen();
        this.setRoot(screen, props, true);
        features.consent.askForConsent();
      }
    }
  }

  private enterMainLayout() {
    // Nobody waits for it: the system may ask the user, and the vendor's service may not answer.
    features.pushNotifications.handleFailedTokenRegistrations();
    this.fetchForMainLayout();
    if (this.appScreenState === APP) showPartitionsPopUp();
  }

  private fetchForMainLayout() {
    dispatchFetchLiveEvents();
    dispatchFetchPromo();
    dispatchFetchMenu();
    dispatchGenerateXeoToken();
  }

  private get isInApp() {
    return this.appScreenState === APP || this.appScreenState === GUEST;
  }

  /** Shows the main layout. */
  app(isGuest: boolean) {
    navigation.setRoot(buildRootLayout(isGuest ? GUEST : APP));
  }

  /** Shows one screen, inside a stack when it is to open others. */
  setRoot(name: Screens, props: Props = {}, asStack = false, options?: Options) {
    const passProps = { ...props, navigationType: 'root' };
    const layout = { component: { name, passProps, options } };
    navigation.setRoot(asStack ? { stack: { children: [layout] } } : layout);
  }

  /** The first screen of the main layout is up. */
  private handleStackReady = () => {
    if (!this.isInApp) return;
    navigateToGuestDestination();
    if (!this.hasListeners) appState.onChange(this.handleAppStateChange);
    this.handleInitialIntent();
    if (!this.hasListeners) {
      features.shareplay.onNewShareplayGroupSession();
      features.pushNotifications.createListeners();
    }
    this.hasListeners = true;
  };

  /** What opened the app: a link or a notification. */
  async handleInitialIntent() {
    await features.deepLinks.handleInitialUrl();
    features.dynamicLinks.handleInitialLink();
    features.pushNotifications.handleInitialNotification();
  }

  handleAppStateChange = (next: AppState) => {
    if (this.isFirstLaunch || next === this.appState) return;
    this.appState = next;
    if (next === 'active') {
      WebSocketManager.reconnect();
      features.cast.addChromecastEventListeners();
    } else {
      WebSocketManager.disconnect();
      features.cast.removeChromecastEventListeners();
    }
  };

  handleConnectivityChange = ({ isConnected, type }: Reachability) => {
    const { dispatch, getState } = getStore();
    const isOffline = !isConnected;
    if (isOffline !== getState().data.connectionState.isOffline) this.catchUp();
    dispatch(connectionType(type));
    dispatch(updateConnection(isOffline));
  };

  /** Fetches what could not be fetched before. */
  private async catchUp() {
    const isThere = await this.fetchRealmAndHandleTheme();
    if (!isThere || this.isFirstLaunch) return;
    const { isLoggedIn } = await AuthenticationManager.getState();
    // Checked in, a guest enters the main layout anew.
    if (!isLoggedIn && areGuestsAllowed()) await checkInGuest().catch(() => {});
    else if (this.isInApp) this.fetchForMainLayout();
  }

  notifyDependencyManagerLoadingState = (dependencyManagerIsLoading: boolean) => {
    getStore().dispatch(ProfileActions.update({ dependencyManagerIsLoading }));
  };

  themeSetupBegin = () => void getStore().dispatch(ThemeActions.setupRequest());

  themeSetupSuccess = () => {
    this.hasTheme = true;
    setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
    getStore().dispatch(ThemeActions.setupSuccess());
  };

  /** Answers whether the app has the realm as it is now. Else it goes on with the one it holds. */
  async fetchRealmAndHandleTheme() {
    clearTimeout(this.retry);
    this.retry = undefined;
    try {
      const { isConnected } = await network.fetch();
      if (!isConnected) return false;
      // Its loader takes the place of all screens, so what is new of a theme waits for the next start.
      const isThemeDue = this.isFirstLaunch || !this.hasTheme;
      if (SupportedFeatures.config.enableThemeSetup && isThemeDue) await setupTheme();
      else await DependencyManager.getInstance()?.realmService.fetch();
      // It may open the app to guests, or ask for a newer version.
      this.handleStoreUpdate();
      return true;
    } catch (error) {
      const stackTrace = JSON.stringify(errorFacts(error));
      LoggerService.logError({ message: 'ERROR:RealmFetchOrThemeSetup', stackTrace });
      this.retry = setTimeout(() => this.catchUp(), RETRY_PAUSE);
      return false;
    }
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
