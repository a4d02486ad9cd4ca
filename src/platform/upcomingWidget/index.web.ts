import type { UpcomingWidgetPort } from './types';

// A browser has no home screen. What the widget would show can be read in the console.
const shown: Record<string, unknown> = {};
Object.assign(globalThis, { upcomingWidget: shown });

export const upcomingWidget: UpcomingWidgetPort = {
  setUpcomingEvents: events => Object.assign(shown, { events }),
  setLocalisation: localisation => Object.assign(shown, { localisation }),
};
