/*
 * Describes walks through the app as data, one for each realm. A visit names a screen, something
 * to find there and the steps that lead to it from the visit before, so the order matters: a visit
 * added in between must leave the app where the next one starts. `arrival` leads from the launch
 * to a first resting place. Each `round` that has visits ends on the same screen and text as its
 * `arrival`, so keep that when you change one.
 */
import { Screens } from '@/config/screens';
import { waitUntilPlaying } from '../playback';
import { signIn, submitCredentials } from '../signIn';
import { back, control, link, menu, type Step, tab, tap, tapId, turn } from './steps';
import { logo, type Tour, visit, webPage } from './visit';

/**
 * `fill` sets the text without pressing Enter, so the suggested results have to follow from the
 * input alone.
 */
const search: Step = app => app.getByRole('searchbox').fill('the');

/** The heart below the player, which confirms with a toast; the one in its controls does not. */
const toggleFavourite: Step = app =>
  app
    .getByRole('button', { name: /favou?rites/i })
    .last()
    .click();

/** The lab joins the menu after eleven taps on the version. */
const unlockLab: Step = app =>
  app
    .getByRole('navigation')
    .getByText(/^\d+\.\d+\.\d+ \(/)
    .click({ clickCount: 11 });

/** Leaves the user one screen view short of the rating prompt, which takes two days of use. */
const useForDays: Step = app =>
  app.evaluate(async () => {
    // Opened without a version, the database keeps the one it has. The app must have created it by
    // now: a new one would lack the `texts` store, and the transaction would throw.
    const open = indexedDB.open('velk vlk.brae');
    await new Promise(resolve => open.addEventListener('success', resolve));
    const transaction = open.result.transaction('texts', 'readwrite');
    transaction.objectStore('texts').put('100', 'score');
    // A finished `put` is not yet a committed one. The score must be stored before the next step,
    // whose screen view is the one still missing.
    await new Promise(resolve => transaction.addEventListener('complete', resolve));
    open.result.close();
  });

/** Browsing, search, collections, the guide, the player and the account. */
export const broadcaster = {
  query: '?realm=vlk.brae&lab.D2G=true',
  arrival: [
    visit(Screens.NAVBAR_CENTER_LOGO, logo),
    visit(Screens.NAVBAR_LIVE_BUTTON, 'Live now', signIn),
    visit(Screens.REVIEW_POPUP, /Brae\?/i, useForDays, tab('Browse')),
    visit(Screens.MENU, 'My watchlists', tap('Close'), tap('Menu')),
    visit(Screens.LAB, /mini ?player/i, unlockLab, tap('Admin')),
    visit(Screens.HOME, 'Watch now', back, tab('Home')),
  ],
  round: [
    visit(Screens.LIVE, /, Live$/, tap(/^Live now \(/i)),
    visit(Screens.BROWSE, /\d+ videos$/, back, tab('Browse')),
    visit(Screens.PLAYLIST, 'Description', tap('See them all')),
    visit(Screens.SEASON, 'The Eel Men', back, tap(/\d+ videos$/)),
    visit(Screens.VIDEO_OVERLAY, 'Watching now', tap('Play'), waitUntilPlaying),
    visit(Screens.VIDEO, 'Forward 10 seconds', control('Pause')),
    visit(Screens.VIDEO, 'Playback speed', control('Settings')),
    visit(Screens.VIDEO, '1.5×', control(/^Playback Speed/)),
    visit(Screens.TOAST, /Favou?rites/i, tap(/1\.5×/, 'radio'), toggleFavourite),
    visit(Screens.ACTION_SHEET, 'With Ada', tap('Add to Watchlist')),
    visit(Screens.VIDEO, 'Watching now', back),
    visit(Screens.SEASON, 'The Eel Men', back),
    visit(Screens.SCHEDULE, /\d:\d\d/, back, tab('Schedule')),
    visit(Screens.CUSTOM_SECTION, /\d:\d\d/, tab(/guide|EPG/i)),
    visit(Screens.SEARCH, 'Popular videos', tab('Search')),
    visit(Screens.SEARCH, 'Suggested results', search),
    visit(Screens.FAVOURITES, /\d+m \d+s/, tap('Clear search'), tab('Home'), menu(/^Favou?rites/i)),
    visit(Screens.HISTORY, /\d+m \d+s/, back, menu('History')),
    visit(Screens.WATCHLIST_COLLECTION, 'With Ada', back, menu('My watchlists')),
    visit(Screens.WATCHLIST, 'Description', tap('With Ada')),
    visit(Screens.NAVBAR_ICON_BUTTON, 'More'),
    visit(Screens.ACTION_SHEET, 'Rename', tap('More')),
    visit(Screens.WATCHLIST, 'Description', back),
    visit(Screens.WATCHLIST_COLLECTION, 'With Ada', back),
    visit(Screens.ACCOUNT, 'Delete account', back, menu('Account')),
    visit(Screens.PROFILE, 'robin@velk.example', tap('Profile')),
    visit(Screens.DELETE_ACCOUNT, 'Next', back, tap('Delete account')),
    visit(Screens.ACCOUNT, 'Delete account', back),
    visit(Screens.PREFERENCES, /mobile data/i, back, menu('Preferences')),
    visit(Screens.PREFERENCES_SELECTION, /high/i, tapId('PREFERRED_DOWNLOAD_QUALITY_BUTTON')),
    visit(Screens.PREFERENCES, /mobile data/i, back),
    visit(Screens.EMBEDDED_WEB_PAGE, webPage('/pages/support'), back, menu('Support')),
    visit(Screens.HOME, 'Watch now', back),
  ],
} satisfies Tour;

/**
 * This realm shows its home without a sign-in, so the arrival needs no steps. The pattern for a
 * time has one digit before the colon, which also finds 19:30, by its "9:30".
 */
export const guide = {
  query: '?realm=vlk.corvel',
  arrival: [visit(Screens.HOME, 'Corvel News')],
  round: [visit(Screens.EPG, /\d:\d\d/, link('epg')), visit(Screens.HOME, 'Corvel News', back)],
} satisfies Tour;

/**
 * Starts signed out on the welcome screen and signs in through the form. The round calls `turn`
 * twice, in full screen and after leaving it, so keep the two together.
 */
export const rodeo = {
  query: '?realm=vlk.rusk',
  arrival: [
    visit(Screens.WELCOME, 'Rodeo and the open range'),
    visit(
      Screens.HOME,
      'Watch now',
      tapId('NAVIGATE_TO_SIGN_IN_SCREEN'),
      tapId('LOGIN_OPTION_EMAIL'),
      submitCredentials,
    ),
  ],
  round: [
    visit(Screens.PIN_LOGIN, 'PIN 1 / 6', menu('Account'), tap('Sign in on TV')),
    visit(Screens.ACCOUNT, 'Delete account', back),
    visit(Screens.LANGUAGES_PAGE, 'English', back, menu('Preferences'), tap(/^Application/)),
    visit(Screens.PREFERENCES, /mobile data/i, back),
    visit(
      Screens.DAYSHEET,
      'Short go',
      back,
      tap(/short go, Live$/),
      waitUntilPlaying,
      control('Enter full screen'),
      turn,
      control('Information'),
    ),
    visit(Screens.VIDEO, 'Behind the chutes', tap('Close'), control('Exit full screen'), turn),
    visit(Screens.HOME, 'Watch now', back),
  ],
} satisfies Tour;

/** Without the realm's settings, the splash stays. */
const launchSlowly: Step = async app => {
  // The handler neither answers nor continues the request, which therefore stays pending. It has
  // to be in place before the reload that sends it.
  await app.route(/realm-settings/, () => {});
  await app.reload();
};

/** The realm raises its lowest supported version above the app's. */
const outdate: Step = async app => {
  // Playwright asks the handler added last first, so this one takes over from an earlier one for
  // the same address.
  await app.route(/realm-settings/, async route => {
    const body = await (await route.fetch()).text();
    // The quotes limit the match to the whole value: "1.9.9" is replaced, but "11.9.9" would stay.
    // If the backend's settings no longer contain this version, nothing changes and the upgrade
    // screen does not come.
    await route.fulfill({ json: JSON.parse(body.replaceAll('"1.9.9"', '"99.0.0"')) });
  });
  await app.reload();
};

/**
 * Both screens are reached by a reload with altered settings, and there is no round to walk from
 * them.
 */
export const outdatedApp = {
  query: '?realm=vlk.ostrel',
  arrival: [
    visit(Screens.SPLASH, app => app.getByTestId('LOGO'), launchSlowly),
    visit(Screens.UPGRADE, /update/i, outdate),
  ],
  round: [],
} satisfies Tour;
