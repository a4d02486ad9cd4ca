import { buildConfig } from '@/config/build';
import { environmentConfig } from '@/config/environment';
import { crashReporter } from '@/platform/crashReporter';
import { DynamicModules } from '@/platform/modules';
import type { MixpanelClient } from '@/platform/modules/types';
import { DeviceInfo } from '@/services/dependencyManager';
import type {
  AnalyticsService,
  AnalyticsUser,
  EventParams,
  FullScreenToggle,
  PlaybackError,
  SignUpDetails,
  ViewChange,
} from '../types';
import {
  ContentEvents,
  MAPPED_EVENTS,
  MediaEvents,
  NavigationEvents,
  SearchEvents,
  SignUpEvents,
  UserEvents,
} from './mixpanelEvents';

/** Adds these properties to every later event. */
const registerContext = (client: MixpanelClient) =>
  client.register({
    realm: buildConfig.VELK_REALM,
    env: environmentConfig.ENVIRONMENT,
    version: DeviceInfo.appVersion,
    device: 'mobile',
  });

async function open(token: string) {
  const client = await DynamicModules.mixpanel()?.open(token);
  if (client) registerContext(client);
  return client;
}

/** Calls are queued, in order, until the client has opened. */
class MixpanelAnalyticsProvider implements AnalyticsService {
  private client?: Promise<MixpanelClient | undefined>;

  constructor(private readonly token: string) {}

  private withClient(report: (client: MixpanelClient) => void) {
    this.client ??= open(this.token).catch(() => undefined);
    this.client
      .then(client => client && report(client))
      .catch(error => crashReporter.captureException(error));
  }

  setUser({ id }: AnalyticsUser) {
    this.withClient(client => {
      client.alias(id);
      client.identify(id);
    });
  }

  unsetUser() {
    this.withClient(client => {
      client.reset();
      // The reset has cleared it.
      registerContext(client);
    });
  }

  setGuestUser = (username: string) => this.track(UserEvents.GUEST, { username });

  track = (name: string, parameters?: EventParams) =>
    this.withClient(client => client.track(MAPPED_EVENTS[name] ?? name, parameters));

  signUpStarted() {
    this.withClient(client => client.timeEvent(SignUpEvents.SIGNUP_COMPLETED));
    this.track(SignUpEvents.SIGNUP_STARTED);
  }

  signUpCompleted(details: SignUpDetails) {
    this.track(SignUpEvents.SIGNUP_COMPLETED, details);
    this.withClient(client => client.alias(details.email));
  }

  signUpDetailsEntered = () => this.track(SignUpEvents.SIGNUP_DETAILS_ENTERED);
  setInternalCampaign = () => this.track(ContentEvents.PROMO_VIEW);
  trackSearch = (keyword: string) => this.track(SearchEvents.QUERY, { keyword });
  trackSearchResultsClick = (result: EventParams) => this.track(SearchEvents.CLICK, result);

  trackGeneralNavigation = ({ previousView, currentView }: ViewChange) =>
    this.track(NavigationEvents.GENERAL, { source: previousView, title: currentView });

  trackPlaybackError = ({ id, description }: PlaybackError) =>
    this.track(MediaEvents.VIDEO_PLAYBACK_ERROR, { id, data: { description } });

  trackFullScreenClick = ({ fullscreen, id }: FullScreenToggle) =>
    this.track(fullscreen ? MediaEvents.FULLSCREEN_ON : MediaEvents.FULLSCREEN_OFF, { id });
}

export const MixpanelAnalytics = {
  /** A realm can report to several projects, so each token gets a provider of its own. */
  getProvider: (token: string): AnalyticsService => new MixpanelAnalyticsProvider(token),
};
