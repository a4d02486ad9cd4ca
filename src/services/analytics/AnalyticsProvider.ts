/*
 * Holds vendor reports as closures until adapters are available, then replays them in call order.
 * Each report method wraps its call in a closure and passes it to `forward`, the one place that
 * chooses between queueing and delivery. `setUser` and `setInternalCampaign` also update the
 * inherited data layer at once, even while their reports wait. An empty service list counts as
 * started, so reports then go nowhere instead of being queued.
 */
import { crashReporter } from '@/platform/crashReporter';
import { hideSecrets } from '@/platform/crashReporter/hideSecrets';
import { DigitalDataConstructor } from './DigitalDataConstructor';
import type { AnalyticsEventName } from './events/AnalyticsEventName';
import type {
  AnalyticsService,
  AnalyticsUser,
  EventParams,
  FullScreenToggle,
  PlaybackError,
  SignUpDetails,
  ViewChange,
} from './types';

type Report = (service: AnalyticsService) => void;

/** Bounds the memory used when the adapters cannot load, for example offline in a browser. */
const MAX_QUEUED_REPORTS = 1000;

/** Forwards each call to all vendor adapters in order, with credentials masked. */
export class AnalyticsProvider
  extends DigitalDataConstructor
  implements Required<AnalyticsService>
{
  private readonly queue: Report[] = [];

  /** Without services, calls are queued until `start`. */
  constructor(public services?: AnalyticsService[]) {
    super();
  }

  start(services: AnalyticsService[]) {
    this.services = services;
    // `services` is set first, or `forward` would put these reports back in the queue. `splice(0)`
    // empties the queue as it hands the reports over, so a second `start` does not repeat them.
    for (const report of this.queue.splice(0)) this.forward(report);
  }

  private forward(report: Report) {
    if (!this.services) {
      // Once full, the queue keeps the oldest 1000 reports and drops newer ones.
      if (this.queue.length < MAX_QUEUED_REPORTS) this.queue.push(report);
      return;
    }
    for (const service of this.services) {
      // The catch sits inside the loop, so an adapter that throws does not keep the report from
      // those after it.
      try {
        report(service);
      } catch (error) {
        crashReporter.captureException(error);
      }
    }
  }

  setUser(user: AnalyticsUser) {
    // An empty id is recorded as not logged in.
    this.setUserProfile(user.id !== '', user.id);
    this.setPageAttributes({ country: user.country });
    this.forward(service => service.setUser?.(user));
  }

  setInternalCampaign(impressionid: string) {
    this.digitalData.internalCampaign = { impressionid };
    this.forward(service => service.setInternalCampaign?.(impressionid));
  }

  track(name: AnalyticsEventName, parameters?: EventParams) {
    // The spread makes a shallow copy, so masking a top-level value leaves the caller's object as
    // it was.
    const safe = parameters && hideSecrets({ ...parameters });
    this.forward(service => service.track?.(name, safe));
  }

  signUpCompleted(details: SignUpDetails) {
    const safe = hideSecrets({ ...details });
    this.forward(service => service.signUpCompleted?.(safe));
  }

  trackSearchResultsClick(result: EventParams) {
    const safe = hideSecrets({ ...result });
    this.forward(service => service.trackSearchResultsClick?.(safe));
  }

  trackPlaybackError(error: PlaybackError) {
    const safe = hideSecrets({ ...error });
    this.forward(service => service.trackPlaybackError?.(safe));
  }

  unsetUser = () => this.forward(service => service.unsetUser?.());
  setGuestUser = (id: string) => this.forward(service => service.setGuestUser?.(id));
  signUpStarted = () => this.forward(service => service.signUpStarted?.());
  signUpDetailsEntered = () => this.forward(service => service.signUpDetailsEntered?.());
  trackSearch = (keyword: string) => this.forward(service => service.trackSearch?.(keyword));
  trackScreenView = (name: string) => this.forward(service => service.trackScreenView?.(name));
  trackGeneralNavigation = (views: ViewChange) =>
    this.forward(service => service.trackGeneralNavigation?.(views));
  trackFullScreenClick = (toggle: FullScreenToggle) =>
    this.forward(service => service.trackFullScreenClick?.(toggle));
}
