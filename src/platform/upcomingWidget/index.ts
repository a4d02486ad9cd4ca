import { NativeModules } from 'react-native';
import type { UpcomingWidgetPort } from './types';

/** A build without the widget has no such module. */
const widget: UpcomingWidgetPort | undefined = NativeModules.UpcomingWidgetModule;

export const upcomingWidget: UpcomingWidgetPort = {
  setUpcomingEvents: events => widget?.setUpcomingEvents(events),
  setLocalisation: localisation => widget?.setLocalisation(localisation),
};
