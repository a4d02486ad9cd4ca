/*
 * Drives the consent flow through a started app process, with a scripted consent SDK and tracking
 * permission, and judges it by the calls that reach a recording Firebase object. `prepare` sets
 * the realm's answer, starts the process and then installs the recorder. A test may change the
 * scripted SDK or permission before `launch` lets the app start up. `isScreenViewSent` then probes
 * whether tracking is on at that moment. Expectations that differ by platform depend on `isIos`,
 * so the same tests serve iOS and Android.
 */
import { Platform } from 'react-native';
import { builtInRealmDocument } from '@/config/realm';
import { backend } from '@/testing/backend';
import { startProcess } from '@/testing/startProcess';

const isIos = Platform.OS === 'ios';
const ONE_TRUST = {
  enableOneTrust: 'ENABLED',
  oneTrustSourceURL: 'consent.example',
  oneTrustDomainId: 'domain',
  oneTrustAnalyticsConsentId: 'analytics',
};

beforeEach(() => backend.reset());

/** Prepares a process whose Firebase records its calls. `oneTrust` are the SDK's app settings. */
async function prepare({ oneTrust, guests = false }: { oneTrust?: object; guests?: boolean } = {}) {
  const { IOS, ANDROID } = builtInRealmDocument.appSettings ?? {};
  // The override has to be registered before the process starts, so that realm settings requested
  // during startup already carry these values. Both platforms get the same SDK settings, so a test
  // need not know which one it runs on.
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', {
    body: {
      ...builtInRealmDocument,
      fullGuestAccess: guests ? 'ALLOWED' : 'DISALLOWED',
      appSettings: { IOS: { ...IOS, ...oneTrust }, ANDROID: { ...ANDROID, ...oneTrust } },
    },
  });
  const process = await startProcess();
  // The build flag follows the argument: without SDK settings, the SDK is switched off in the
  // build as well.
  (await import('@/config/build')).buildConfig.ONE_TRUST_ENABLED = Boolean(oneTrust);
  const sent: unknown[] = [];
  const record = (...call: unknown[]) => void sent.push(call);
  // One recorder serves all three methods, so an entry holds just the arguments, as in
  // ['screen_view', { screen_name: 'news' }], and a call to any of them counts as tracking.
  (await import('@/platform/modules/index.scripted')).DynamicModules.bundled.firebase = {
    analytics: { logEvent: record, setUserId: record, setUserProperty: record },
  };
  const { NavigationState } = await import('@/navigation');
  return {
    ...process,
    ...(await import('@/platform/consentSdk/index.scripted')),
    ...(await import('@/platform/trackingPermission/index.scripted')),
    ...(await import('./ConsentManager')),
    sent,
    async launch() {
      process.navigation.launch();
      await process.advanceTime(3500);
    },
    /** Whether a screen that appears now is reported to the vendor. */
    async isScreenViewSent() {
      // Emptied in place, because the recorder and the returned object share this array. Events
      // from before the probe must not count as an answer.
      sent.length = 0;
      NavigationState.handleComponentDidAppear(
        { componentId: 'id', componentName: 'news' },
        process.app.appScreenState,
      );
      await process.advanceTime(100);
      // Sending nothing is a valid answer, but if anything was sent, the screen view must be among
      // it.
      if (sent.length > 0) expect(sent).toContainEqual(['screen_view', { screen_name: 'news' }]);
      return sent.length > 0;
    },
  };
}

test('without the SDK, tracking is on at once on Android and once permitted on iOS', async () => {
  const app = await prepare({ guests: true });
  await app.launch();
  expect(app.sent.length > 0).toBe(!isIos);
  expect(app.trackingPermission.promptCount).toBe(0);

  // On iOS the permission prompt is expected only after this change of app state; the count above
  // is still 0 after launch.
  (await import('@/platform/appState/index.scripted')).appState.change('inactive');
  await app.advanceTime(100);
  expect(app.trackingPermission.promptCount).toBe(isIos ? 1 : 0);
  expect(await app.isScreenViewSent()).toBe(true);
  expect(app.ConsentManager.hasPrivacySettingsMenuItem).toBe(false);
  expect(app.ConsentManager.shouldWaitForWebViewInjectableParams()).toBe(false);
});

test('the banner shows once, and the vendor receives events only while consent is given', async () => {
  const app = await prepare({ oneTrust: ONE_TRUST });
  const start = jest.spyOn(app.consentSdk, 'start');
  await app.launch();
  expect(start.mock.calls).toEqual([['consent.example', 'domain', 'en']]);
  expect(app.consentSdk.shown).toEqual(['banner']);
  expect(app.sent).toEqual([]);

  app.consentSdk.choose('given');
  await app.advanceTime(1000);
  expect(await app.isScreenViewSent()).toBe(true);
  expect(await app.ConsentManager.getWebViewInjectableParams()).toBe(
    "\nwindow.OTExternalConsent = { status: 'given' };",
  );

  // Asking again after a choice must not add a second banner: the list checked below goes straight
  // from 'banner' to 'preferenceCentre'.
  app.ConsentManager.askForConsent();
  expect(app.ConsentManager.hasPrivacySettingsMenuItem).toBe(true);
  app.ConsentManager.showPrivacySettings();
  app.consentSdk.choose('refused');
  await app.advanceTime(1000);
  expect(app.consentSdk.shown).toEqual(['banner', 'preferenceCentre']);
  expect(await app.isScreenViewSent()).toBe(false);
});

test('a denied tracking permission overrules the SDK on iOS only', async () => {
  const app = await prepare({ oneTrust: ONE_TRUST });
  app.trackingPermission.requestResult = 'denied';
  // The SDK reports consent from the start, so on iOS only the denied permission can account for
  // the missing screen view.
  app.consentSdk.choose('given');
  await app.launch();
  expect(await app.isScreenViewSent()).toBe(!isIos);
  expect(app.ConsentManager.hasPrivacySettingsMenuItem).toBe(!isIos);
  expect(app.consentSdk.shown).toEqual(isIos ? [] : ['banner']);
});

// Each row gives a name, settings laid over ONE_TRUST, the SDK's start function and whether an
// error is logged. The undefined id replaces 'domain' in the spread. A rejected start is logged,
// while a promise that never settles gives nothing to log.
test.each([
  ['lacks an id', { oneTrustDomainId: undefined }, async () => {}, false],
  ['fails to start', {}, () => Promise.reject(new Error('Offline')), true],
  ['never responds', {}, () => new Promise<void>(() => {}), false],
])('an SDK that %s holds nothing up and allows no tracking', async (_, ids, start, isLogged) => {
  const app = await prepare({ oneTrust: { ...ONE_TRUST, ...ids } });
  app.consentSdk.start = start;
  app.consentSdk.choose('given');
  await app.launch();
  expect(app.app.appScreenState).toBe('LOGIN');
  expect([app.sent, app.consentSdk.shown]).toEqual([[], []]);
  expect(await app.ConsentManager.getWebViewInjectableParams()).toBe('');
  expect(JSON.stringify(await backend.logs()).includes('OneTrust setup error')).toBe(isLogged);
});

test('an SDK that starts after the stack is ready still shows its banner', async () => {
  const app = await prepare({ oneTrust: ONE_TRUST });
  // 4000 ms outlasts the 3500 ms of `launch`, so the first check finds no banner. The further 2500
  // ms bring the total to 6000 ms, past the SDK's start.
  app.consentSdk.start = () => new Promise(resolve => setTimeout(resolve, 4000));
  await app.launch();
  expect(app.consentSdk.shown).toEqual([]);
  await app.advanceTime(2500);
  expect(app.consentSdk.shown).toEqual(['banner']);
});

test('an end-to-end test build shows no prompt', async () => {
  const app = await prepare({ oneTrust: ONE_TRUST });
  // Set on the started process but before `launch`, since the prompts would otherwise appear
  // during launch.
  (await import('@/config/environment')).environmentConfig.E2E_ENABLED = true;
  await app.launch();
  expect([app.trackingPermission.promptCount, app.consentSdk.shown]).toEqual([0, []]);
});
