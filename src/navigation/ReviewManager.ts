import { getEnvVar } from '@/config/environment';
import { dates } from '@/platform/dates';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';
import { storeReview } from '@/platform/storeReview';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { DependencyManager } from '@/services/dependencyManager';
import { getStoreListing } from '@/services/getStoreListing';
import { showReviewPopUp } from './overlays';

/** The last three hold a day: the start of a local calendar day, in Unix seconds. */
type Key = 'score' | 'dayScore' | 'prevDay' | 'lastRated' | 'lastShown';

const { ReviewEvents } = AnalyticsEvents;

const maxScore = getEnvVar('SMART_REVIEW_MAX_SCORE') ?? 100;
const maxDayScore = getEnvVar('SMART_REVIEW_MAX_DAY_SCORE') ?? 50;
const debug = Boolean(getEnvVar('DEBUG_SMART_REVIEW'));

const getFromStorage = async (key: Key) => Number(await storage.get(key)) || 0;
const write = (key: Key, value: number) => storage.set(key, String(value));

const getToday = () => dates.startOfDay(Date.now()) / 1000;
const addMonths = (day: number, months: number) => dates.addMonths(day * 1000, months) / 1000;

const getScore = () => getFromStorage('score');
const getDayScore = () => getFromStorage('dayScore');
const getPrevDay = () => getFromStorage('prevDay');
const getLastRated = () => getFromStorage('lastRated');
const getLastShown = () => getFromStorage('lastShown');
const resetScore = () => storage.remove('score');
const resetDayScore = () => storage.remove('dayScore');
const setPrevDay = () => write('prevDay', getToday());
const setLastRated = () => write('lastRated', getToday());
const setLastShown = () => write('lastShown', getToday());

let queue = Promise.resolve();

/** Counts screen views, and asks the users with enough of them for a store rating. */
export const ReviewManager = {
  /** Calls are queued, so that screens in quick succession cannot open two pop-ups. */
  addPoint() {
    queue = queue.then(countPoint, countPoint);
    return queue;
  },

  async showPopup() {
    const [lastRated, lastShown] = await Promise.all([getLastRated(), getLastShown()]);
    const today = getToday();
    const isTooSoon = today < addMonths(lastRated, 3) || today < addMonths(lastShown, 1);
    if (isTooSoon && !debug) return;
    Analytics.track(ReviewEvents.POPUP_SHOWN);
    await setLastRated();
    await ReviewManager.rateWithoutStore();
    showReviewPopUp();
  },

  /** Starts the count again. */
  async rateWithoutStore() {
    await Promise.all([resetScore(), resetDayScore(), setLastShown()]);
  },

  /** Prefers the in-app dialog, and falls back to the app's page in the store. */
  async rateToStore() {
    if (await storeReview.requestReview()) return Analytics.track(ReviewEvents.NATIVE_REVIEW_SHOWN);
    const realm = DependencyManager.getRealmData();
    // A device without a store has nowhere to rate the app, which is not worth an alert.
    if (realm) await links.open(getStoreListing(realm.appSettings).url).catch(() => {});
  },
};

async function countPoint() {
  if ((await getPrevDay()) !== getToday()) await Promise.all([resetDayScore(), setPrevDay()]);
  let [score, dayScore] = await Promise.all([getScore(), getDayScore()]);
  if (debug || (score < maxScore && dayScore < maxDayScore)) {
    await Promise.all([write('score', ++score), write('dayScore', ++dayScore)]);
  }
  if (score >= maxScore) await ReviewManager.showPopup();
}
