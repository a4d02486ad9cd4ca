import isEqual from 'fast-deep-equal';
import { Provider } from 'react-redux';
import { AuthenticationManager, areGuestsAllowed, auth } from '@/auth';
import { getEnvVar } from '@/config/environment';
import { AppScreenState } from '@/config/screens';
import {
  hideNativeSplashScreen,
  NavigationState,
  NavigationStateListeners,
  setAppOrientation,
  setDefaultNavigationOptions,
  showPerformanceMonitorToolbar,
  showToast,
  showVideoOverlay,
} from '@/navigation';
import { dynamicModules } from '@/platform/modules';
import { navigation } from '@/platform/navigation';
import type { RootLayout } from '@/platform/navigation/types';
import { statusBar } from '@/platform/statusBar';
import { areas, loadMainLayoutAreas } from '@/screens/areas';
import { registerScreens } from '@/screens/registerScreens';
import { backendReconnected } from '@/services/backendReconnected';
import {
  DependencyManager,
  DependencyManagerEvents,
  DeviceInfo,
  onTokensWritten,
} from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { PerformanceMonitor } from '@/services/performance';
import { WebSocketManager } from '@/services/realtime';
import type { AuthState } from '@/services/session';
import { getLabel } from '@/services/translations';
import { isE2E } from '@/services/utilities';
import { getStore } from '@/store';
import { type LanguageAction, LanguageActionTypes } from '@/store/language/actions';
import { ProfileActions } from '@/store/profile/actions';
import { pubnubChannels, pubnubConfig } from '@/store/realtime';
import { getAppScreenState } from './appScreenState';
import { attempt, insist } from './attempt';
import { Connection } from './Connection';
import { askForHome, enterMainLayout, fetchForMainLayout, followIntents } from './mainLayout';
import { buildRoot } from './roots';
import { catchUpLanguage, setAppLanguage } from './setAppLanguage';
import { watchStorage } from './storageNotice';
import { dressAsLastTime, watchThemeSetup } from './theme';

/**
 * A slow backend keeps nobody on the splash for longer: the sign-in then goes on behind the app. The
 * short one is for a backend that has just failed, and leaves time to read what the device holds.
 */
const PATIENCE = { long: 10_000, short: 1000 };

const { APP, GUEST, LOADER, LOGIN } = AppScreenState;

/**
 * Starts the app, and from then on keeps the right root on screen: every change of the store may
 * lead to another state of the app, and each state has a root. There is one App in a process.
 */
export class App {
  /** The state whose root is on screen. */
  appScreenState: AppScreenState = LOADER;
  /** Until the first launch is over, changes of the store choose no root. */
  isFirstLaunch = true;

  private root?: RootLayout;
  private launching?: Promise<void>;
  private readonly connection = new Connection(() => this.catchUp());
  private latestChange = 0;
  /** What the stored tokens say, since they were last written. */
  private session?: Promise<AuthState>;

  constructor() {
    registerScreens(Provider, getStore());
    PerformanceMonitor.measurePreJSBootTime();
    watchThemeSetup();
    onTokensWritten(() => {
      this.session = undefined;
    });
    navigation.onAppLaunched(this.handleAppLaunched);
    navigation.onComponentDidAppear(event =>
      NavigationState.handleComponentDidAppear(event, this.appScreenState),
    );
    NavigationState.addEventListener(NavigationStateListeners.STACK_READY, () => {
      if (this.isInMainLayout) followIntents();
    });
  }

  /** Comes again when the system builds the app's window anew, also during the first launch. */
  private handleAppLaunched = async () => {
    this.launching ??= this.launch();
    await this.launching;
    showPerformanceMonitorToolbar();
    this.startApp(false);
    this.handleStoreUpdate();
  };

  /** Step by step, since each builds on those before it. */
  private async launch() {
    watchStorage();
    await attempt(DeviceInfo.init);
    setAppOrientation();
    setDefaultNavigationOptions();
    await attempt(dressAsLastTime);
    navigation.setRoot(buildRoot(LOADER));

    const { dispatch, subscribe } = getStore();
    DependencyManager.addEventListener(DependencyManagerEvents.LOADING, isLoading =>
      dispatch(ProfileActions.update({ dependencyManagerIsLoading: isLoading })),
    );
    this.connection.watch();
    await insist(() => DependencyManager.setup(getEnvVar('ENVIRONMENT') ?? undefined));
    // From here on our own splash can be drawn.
    hideNativeSplashScreen();
    attempt(loadMainLayoutAreas);
    // What the realm sends can be what fails, so a retry fetches it anew.
    await insist(async () => {
      await this.connection.fetchRealm();
      await SupportedFeatures.setup();
    });
    attempt(openRealtime);
    setDefaultNavigationOptions();

    const { isOutOfReach } = this.connection;
    await signIn(isOutOfReach ? PATIENCE.short : PATIENCE.long);
    await attempt(dynamicModules.init);
    setAppLanguage({ fetchTranslations: !isOutOfReach });
    attempt(askForHome);
    this.connection.checkOnceHydrated();
    subscribe(this.handleStoreUpdate);
    this.isFirstLaunch = false;
  }

  /** The state that the app should show now. */
  private async getStatus() {
    this.session ??= AuthenticationManager.getState();
    const session = await this.session;
    return getAppScreenState(getStore().getState(), DependencyManager.getRealmData(), session);
  }

  /** Runs after every action, so it does next to nothing while the state stays. */
  private handleStoreUpdate = async () => {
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
  private startApp(isEntering: boolean) {
    const state = this.appScreenState;
    // The language may read the other way now, and the realm may have new colours.
    setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
    showVideoOverlay();
    hideNativeSplashScreen();
    statusBar.show();
    if (isEntering && this.isInMainLayout) enterMainLayout(state === GUEST);
    this.root = buildRoot(state);
    navigation.setRoot(this.root);
    if (this.isInMainLayout) areas.video.prefetchWhenIdle();
    if (isEntering && state !== LOADER && this.connection.isOutOfReach) {
      showToast(getLabel('connectionError'), 'LONG');
    }
  }

  private get isInMainLayout() {
    return this.appScreenState === APP || this.appScreenState === GUEST;
  }

  /** The backend is there after all, or again: now follows what could not be done without it. */
  private async catchUp() {
    await this.launching;
    const { dispatch } = getStore();
    const { isLoggedIn } = await AuthenticationManager.getState();
    // The realm may open other ways to sign in. Who is signed in keeps to the one that was taken.
    if (!isLoggedIn) await attempt(SupportedFeatures.setup);
    if (!isLoggedIn && areGuestsAllowed()) {
      // The guest's language ends the loader. Without a guest there is none to come.
      dispatch(ProfileActions.updateAlignmentPending());
      await auth()
        .checkInGuest()
        .then(
          () => setAppLanguage({ fetchTranslations: true }),
          () => dispatch(ProfileActions.updateAlignmentFulfilled()),
        );
      return;
    }
    if (isLoggedIn) dispatch<LanguageAction>({ type: LanguageActionTypes.GET_TRANSLATIONS });
    else catchUpLanguage();
    if (this.isInMainLayout) fetchForMainLayout();
    backendReconnected.send();
    await this.handleStoreUpdate();
    const hasOldSignIn = this.appScreenState === LOGIN && !isEqual(this.root, buildRoot(LOGIN));
    if (hasOldSignIn) this.startApp(false);
  }
}

function openRealtime() {
  WebSocketManager.setup({ pubnubConfig, dispatch: getStore().dispatch });
  if (!isE2E()) WebSocketManager.subscribeToChannels(pubnubChannels.liveWithHandlers());
}

/** Whoever cannot be signed in sees what the stored tokens allow. */
const signIn = (patience: number) =>
  Promise.race([
    auth()
      .autoLogin()
      .catch(() => {}),
    new Promise(resolve => setTimeout(resolve, patience)),
  ]);
