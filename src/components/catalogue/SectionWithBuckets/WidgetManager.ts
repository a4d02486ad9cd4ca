/*
 * Hands upcoming events, translated labels and the locale to the native widget module. Both
 * methods do nothing on other platforms, so callers need no platform check.
 */
import { upcomingWidget } from '@/platform/upcomingWidget';
import type { UpcomingEvent } from '@/platform/upcomingWidget/types';
import { getLabel, getLanguage } from '@/services/translations';
import { isAndroid } from '@/services/utilities';
import { getStore } from '@/store';
import { getIsRightToLeft } from '@/store/language/selectors';

/** Updates the home screen widget of upcoming events, which only Android has. */
export const WidgetManager = {
  setUpcomingEvents(events: UpcomingEvent[]) {
    if (isAndroid()) upcomingWidget.setUpcomingEvents(events);
  },

  setLocalisation() {
    if (!isAndroid()) return;
    // A language of "en_GB" gives "en" and "GB". One without a region, such as "fr", leaves region
    // undefined, and "US" is sent.
    const [language, region] = getLanguage().split('_');
    upcomingWidget.setLocalisation({
      isRtl: getIsRightToLeft(getStore().getState()),
      language: language || 'en',
      region: region || 'US',
      translation: {
        translation_no_result: getLabel('widgetNoUpcoming'),
        translation_title: getLabel('widgetUpcoming'),
      },
    });
  },
};
