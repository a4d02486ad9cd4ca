import { Provider } from 'react-redux';
import {
  AuthenticationManager,
  areGuestsAllowed,
  auth,
  canReplaceRoot,
  waitForLogin,
} from '@/auth';
import { preparePrimaryFlow } from '@/auth/flow/prepareFlow';
import { rootReleased } from '@/components/hooks/useKeepRoot';
import { getEnvVar } from '@/config/environment';
import { AppScreenState, isMainLayout } from '@/config/screens';
import {
  hideNativeSplashScreen,
  NavigationState,
  NavigationStateListeners,
  setAppOrientation,
  showPerformanceMonitorToolbar,
  showToast,
  showVideoOverlay,
} from '@/navigation';
import { DynamicModules } from '@/platform/modules';
import { navigation } from '@/platform/navigation';
import { areas, loadMainLayoutAreas } from '@/screens/areas';
import { prefetchTabs, registerScreens } from '@/screens/registerScreens';
import { backendReconnected } from '@/services/backendReconnected';
import {
  DependencyManager,
  DependencyManagerEvents,
  DeviceInfo,
  onTokensWritten,
} from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { PerformanceMonitor } from '@/services/performance';
import type { AuthState } from '@/services/session';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { ProfileActions } from '@/store/profile/slice';
import { lazyModule } from '@/utils/lazyModule';
import { getAppScreenState, getStateAfterEnvironmentSetup } from './appScreenState';
import { ConnectionMonitor } from './ConnectionMonitor';
import { followOtherTabs, reportUserToOtherTabs } from './otherTabs';
import { initPush } from './push';
import { addReviewPoint } from './review';
import { isRootIdle, isRootOutdated, prepareRoot, showRoot } from './roots';
import { runOptionalStep, runRequiredStep, showRetryAlert } from './runStep';
import { initAppLanguage, refetchTranslations, setAppLanguage } from './setAppLanguage';
import { watchStorageFailures } from './storageAlert';
import { applyCachedTheme, updateTheme, watchThemeSetup } from './theme';
import { askForConsent, initConsent } from './trackingConsent';

const mainLayoutChunk = lazyModule(() => import('./mainLayout'));

/** The launch waits for this chunk, so everything after it can call it synchronously. */
function getMainLayout() {
  if (!mainLayoutChunk.current) throw new Error('The launch has not loaded the main layout yet');
  return mainLayoutChunk.current;
}

const { GUEST, LOADER, LOGIN } = AppScreenState;

/**
 * Runs the launch sequence, then keeps the navigation root in step with the store: each store
 * update yields an `AppScreenState`, and each state has one root. A process has one App.
 */
export class App {
  /** The state whose root is on screen. */
  appScreenState: AppScreenState = LOADER;
  /** Store updates are ignored until the launch sequence has built all services. */
  isFirstLaunch = true;

  private readonly connection = new ConnectionMonitor(() =>
    this.handleReconnect().catch(this.recoverFromError),
  );
  private isFirstSplash = true;
  /** A reconnection has fetched the realm, and its theme and sign-in are not in use yet. */
  private hasNewRealm = false;
  private launchPromise?: Promise<void>;
  private latestUpdateId = 0;
  private isRecovering = false;
  /** Cached until the tokens change, because every store update needs it. */
  private authState?: Promise<AuthState>;

  constructor() {
    registerScreens(Provider, getStore());
    PerformanceMonitor.measurePreJSBootTime();
    watchThemeSetup();
    watchStorageFailures();
    onTokensWritten(() => {
      this.authState = undefined;
    });
    DependencyManager.addEventListener(
      DependencyManagerEvents.LOADING,
      notifyDependencyManagerLoadingState,
    );
    navigation.onAppLaunched(() => this.handleAppLaunched().catch(this.recoverFromError));
    navigation.onComponentDidAppear(event => {
      NavigationState.handleComponentDidAppear(event, this.appScreenState);
      this.update();
    });
    rootReleased.listen(this.update);
    NavigationState.addEventListener(NavigationStateListeners.SCREEN_VIEWED, addReviewPoint);
    NavigationState.addEventListener(NavigationStateListeners.STACK_READY, () => {
      if (this.isInMainLayout) getMainLayout().handleMainLayoutReady();
      else if (this.appScreenState === LOGIN) getMainLayout().handleInitialIntent();
    });
  }

  private get isInMainLayout() {
    return isMainLayout(this.appScreenState);
  }

  /** Android reports the launch again when it re-creates the UI, even during the first launch. */
  private async handleAppLaunched() {
    const isRelaunch = !this.isFirstLaunch;
    this.launchPromise ??= this.launch();
    await this.launchPromise;
    showPerformanceMonitorToolbar();
    this.startApp(false);
    if (isRelaunch) getMainLayout().handleRelaunchIntent();
    await this.handleStoreUpdate();
  }

  /** Every step is either optional or required, so that no exception leaves the splash stuck. */
  private async launch() {
    await runOptionalStep(DeviceInfo.init);
    runOptionalStep(setAppOrientation);
    await runOptionalStep(applyCachedTheme);
    await runRequiredStep(() => this.setRoot(LOADER));

    runOptionalStep(() => this.connection.watchNetwork());
    await runRequiredStep(() => DependencyManager.setup(getEnvVar('ENVIRONMENT') ?? undefined));
    // The app's own splash screen can render now that the realm service exists.
    hideNativeSplashScreen();

    await runRequiredStep(async () => {
      if (await this.connection.fetchRealm()) await runOptionalStep(updateTheme);
      await SupportedFeatures.setup();
      // The splash now has the realm's colours, like the overlay that the auto-login shows over it.
      this.setRoot(LOADER);
    });

    // Loading these chunks any earlier would delay the realm request.
    mainLayoutChunk.prefetch();
    runOptionalStep(loadFirstAreas);
    const { isBackendUnreachable } = this.connection;
    runOptionalStep(initAppLanguage);
    const autoLogin = auth().autoLogin();
    autoLogin.catch(endInitialSplash);
    await waitForLogin(autoLogin, isBackendUnreachable);
    const mainLayout = await runRequiredStep(mainLayoutChunk.load);
    runOptionalStep(mainLayout.connectRealtime);
    runOptionalStep(followOtherTabs);
    runOptionalStep(mainLayout.followLabels);
    await runOptionalStep(DynamicModules.init);
    runOptionalStep(initConsent);
    if (SupportedFeatures.config.enableNewAuthflow) runOptionalStep(preparePrimaryFlow);
    await runRequiredStep(() => setAppLanguage({ fetchTranslations: !isBackendUnreachable }));
    runOptionalStep(mainLayout.prefetchFirstTab);

    this.connection.checkHydrationStatus();
    getStore().subscribe(this.update);
    mainLayout.initLinks();
    initPush();
    this.isFirstLaunch = false;
  }

  /** Returns the state that the app should show now. */
  private async getStatus(getState = getAppScreenState) {
    this.authState ??= AuthenticationManager.getState();
    const authState = await this.authState;
    return getState(getStore().getState(), DependencyManager.getRealmData(), authState);
  }

  private update = () => void this.handleStoreUpdate().catch(this.recoverFromError);

  /** Runs after every action and navigation, so it must be cheap while the state is unchanged. */
  private async handleStoreUpdate() {
    if (this.isFirstLaunch || this.isRecovering) return;
    const updateId = ++this.latestUpdateId;
    // Waiting one microtask evaluates a batch of synchronous actions only once.
    await Promise.resolve();
    if (updateId !== this.latestUpdateId) return;
    const status = await this.getStatus();
    const next = this.isFirstSplash && (await this.getStatus(getStateAfterEnvironmentSetup));
    if (updateId !== this.latestUpdateId) return;
    // What arrives late needs a new root, so it waits until the user has closed everything. The
    // loader can cover a sign-in or a log-out, whose generation must not change halfway.
    const canUseNewRealm = this.hasNewRealm && !this.connection.isBackendUnreachable;
    if (canUseNewRealm && status !== LOADER && isRootIdle()) return this.applyNewRealm();
    if (status !== this.appScreenState) {
      this.appScreenState = status;
      this.isFirstSplash = false;
      this.startApp(true);
    } else if (next) {
      // After an unreachable backend, a reconnection may still change the tabs and their labels.
      const canPrepare = isMainLayout(next) && !this.connection.isBackendUnreachable;
      prepareRoot(canPrepare ? next : undefined);
    } else if (isRootIdle() && isRootOutdated()) {
      this.setRoot(status);
    }
  }

  /** Shows the root of the current state. */
  private startApp(fetchOnEnter: boolean) {
    const state = this.appScreenState;
    showVideoOverlay();
    hideNativeSplashScreen();
    if (fetchOnEnter && this.isInMainLayout) getMainLayout().enterMainLayout();
    this.setRoot(state);
    if (state === LOGIN) runOptionalStep(askForConsent);
    if (this.isInMainLayout) runOptionalStep(() => prefetchAreas(state));
    if (!fetchOnEnter || state === LOADER) return;
    reportUserToOtherTabs();
    if (this.connection.isBackendUnreachable) showToast(getLabel('connectionError'), 'LONG');
  }

  private setRoot(state: AppScreenState) {
    showRoot(state).catch(this.recoverFromError);
  }

  /** Repeats the work that was skipped or failed while the backend was unreachable. */
  private async handleReconnect() {
    await this.launchPromise;
    const { isLoggedIn } = await AuthenticationManager.getState();
    if (!isLoggedIn && areGuestsAllowed() && canReplaceRoot()) {
      getStore().dispatch(ProfileActions.updateAlignmentPending());
      await this.applyNewRealm();
      await waitForLogin(auth().checkInGuest());
      // The language change ends the loader.
      return setAppLanguage({ fetchTranslations: true });
    }

    this.hasNewRealm = true;
    refetchTranslations();
    if (this.isInMainLayout) getMainLayout().fetchMainLayoutData();
    backendReconnected.send();
    await this.handleStoreUpdate();
  }

  private async applyNewRealm() {
    this.hasNewRealm = false;
    const { isLoggedIn } = await AuthenticationManager.getState();
    // The realm may switch the sign-in generation, which must not change during a session.
    if (!isLoggedIn) await runOptionalStep(SupportedFeatures.setup);
    runOptionalStep(updateTheme);
    this.update();
  }

  /** Handles a failure to compute the state or to show its root, with one alert at a time. */
  private recoverFromError = async (error: unknown) => {
    if (this.isRecovering) return;
    this.isRecovering = true;
    await showRetryAlert(error);
    await this.launchPromise;
    // Bad data is the likely cause, so Retry reloads what the state and the roots are built from.
    await runRequiredStep(async () => {
      this.authState = undefined;
      this.hasNewRealm = await this.connection.fetchRealm();
      setAppLanguage({ fetchTranslations: !this.connection.isBackendUnreachable });
    });
    // Starting over from the loader makes the next update set the root again.
    this.appScreenState = LOADER;
    this.isRecovering = false;
    this.update();
  };
}

function notifyDependencyManagerLoadingState(dependencyManagerIsLoading: boolean) {
  getStore().dispatch(ProfileActions.update({ dependencyManagerIsLoading }));
}

/** Where guests are not allowed, a user without a session sees the sign-in screens first. */
async function loadFirstAreas() {
  const { isLoggedIn } = await AuthenticationManager.getState();
  if (!isLoggedIn && !areGuestsAllowed()) await areas.auth.loadInBackground();
  await loadMainLayoutAreas();
}

/** Most users open a video first. On a slow network, the other areas would delay it. */
async function prefetchAreas(state: AppScreenState) {
  await areas.video.loadInBackground();
  prefetchTabs();
  areas.collections.prefetchWhenIdle();
  if (state === GUEST) areas.auth.prefetchWhenIdle();
}

/** The auto-login's splash overlay clears this flag, but a failure can come before it is shown. */
function endInitialSplash() {
  getStore().dispatch(ProfileActions.update({ showInitialSplashscreen: false }));
}
