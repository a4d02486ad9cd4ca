import { crashReporter } from '@/platform/crashReporter';
import { hideSecrets } from '@/platform/crashReporter/hideSecrets';
import { DigitalData } from './DigitalData';
import type { AnalyticsEventName } from './events/names';
import type {
  AnalyticsService,
  AnalyticsUser,
  EventParams,
  FullScreenToggle,
  PlaybackError,
  SignUpDetails,
  ViewChange,
} from './types';

/** Hands each report to all vendors in their order. None of them hears what could sign somebody in. */
export class AnalyticsProvider extends DigitalData implements Required<AnalyticsService> {
  constructor(readonly services: AnalyticsService[]) {
    super();
  }

  private tell(report: (service: AnalyticsService) => void) {
    for (const service of this.services) {
      try {
        report(service);
      } catch (error) {
        crashReporter.captureException(error);
      }
    }
  }

  setUser(user: AnalyticsUser) {
    this.setUserProfile(user.id !== '', user.id);
    this.setPageAttributes({ country: user.country });
    this.tell(service => service.setUser?.(user));
  }

  setInternalCampaign(impressionid: string) {
    this.digitalData.internalCampaign = { impressionid };
    this.tell(service => service.setInternalCampaign?.(impressionid));
  }

  track(name: AnalyticsEventName, parameters?: EventParams) {
    const safe = parameters && hideSecrets({ ...parameters });
    this.tell(service => service.track?.(name, safe));
  }

  signUpCompleted(details: SignUpDetails) {
    const safe = hideSecrets({ ...details });
    this.tell(service => service.signUpCompleted?.(safe));
  }

  trackSearchResultsClick(result: EventParams) {
    const safe = hideSecrets({ ...result });
    this.tell(service => service.trackSearchResultsClick?.(safe));
  }

  trackPlaybackError(error: PlaybackError) {
    const safe = hideSecrets({ ...error });
    this.tell(service => service.trackPlaybackError?.(safe));
  }

  unsetUser = () => this.tell(service => service.unsetUser?.());
  setGuestUser = (id: string) => this.tell(service => service.setGuestUser?.(id));
  signUpStarted = () => this.tell(service => service.signUpStarted?.());
  signUpDetailsEntered = () => this.tell(service => service.signUpDetailsEntered?.());
  trackSearch = (keyword: string) => this.tell(service => service.trackSearch?.(keyword));
  trackGeneralNavigation = (views: ViewChange) =>
    this.tell(service => service.trackGeneralNavigation?.(views));
  trackFullScreenClick = (toggle: FullScreenToggle) =>
    this.tell(service => service.trackFullScreenClick?.(toggle));
}
