import type { UpcomingWidgetPort } from './types';

// A browser has no home screen, so the widget's data is exposed to the console.
const shown: Record<string, unknown> = {};
Object.assign(globalThis, { upcomingWidget: shown });

export const upcomingWidget: UpcomingWidgetPort = {
  setUpcomingEvents: events => Object.assign(shown, { events }),
  setLocalisation: localisation => Object.assign(shown, { localisation }),
};
