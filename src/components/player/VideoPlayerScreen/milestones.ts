import { type AnalyticsEventName, AnalyticsEvents } from '@/services/analytics';
import { VIDEO_PROGRESS_INTERVAL_SEC } from '@/services/player';

const { VideoEvents } = AnalyticsEvents;

type Thresholds = [threshold: number, event: AnalyticsEventName][];

const SECONDS_WATCHED: Thresholds = [
  [1800, VideoEvents.WATCHTIME_1800],
  [900, VideoEvents.WATCHTIME_900],
  [300, VideoEvents.WATCHTIME_300],
  [15, VideoEvents.WATCHTIME_15],
];

const PERCENT_PLAYED: Thresholds = [
  [75, VideoEvents.PROGRESS_75],
  [50, VideoEvents.PROGRESS_50],
  [25, VideoEvents.PROGRESS_25],
];

/** Returns a function that takes each progress report and returns the milestones it passed. */
export function createMilestoneCounter() {
  const reported = new Set<AnalyticsEventName>();
  let secondsElapsed = 0;
  let triggeredAt = 0;

  const getPassed = (thresholds: Thresholds, value: number) =>
    thresholds
      .filter(([threshold, event]) => value > threshold && !reported.has(event))
      .map(([, event]) => event);

  return ({ currentTime, duration }: { currentTime: number; duration: number }) => {
    // Any other step is a seek or a stall, and is not watch time.
    if (Math.round(currentTime - triggeredAt) === VIDEO_PROGRESS_INTERVAL_SEC) {
      secondsElapsed += VIDEO_PROGRESS_INTERVAL_SEC;
    }
    triggeredAt = currentTime;
    const percentage = duration > 0 ? Math.floor((currentTime / duration) * 100) : 0;
    const events = [
      ...getPassed(SECONDS_WATCHED, secondsElapsed),
      ...getPassed(PERCENT_PLAYED, percentage),
    ];
    for (const event of events) reported.add(event);
    return events;
  };
}
