import { StyleMetrics } from '@/components/ui/StyleMetrics';

/** The guide's time step. */
export const EPG_TIMESLOTS_PER_HOUR = 2;
export const EPG_30MIN_TIMESLOTS_PER_DAY = 24 * EPG_TIMESLOTS_PER_HOUR;
export const EPG_TIMESLOT_WIDTH = 120;
export const EPG_DAY_WIDTH = EPG_30MIN_TIMESLOTS_PER_DAY * EPG_TIMESLOT_WIDTH;

export const EPG_CHANNEL_WIDTH = 70;
export const EPG_CHANNEL_HEIGHT = 60;
export const EPG_CHANNEL_ROW_MARGIN = 10;
/** The height of the heading above the first channel of a category. */
export const EPG_CATEGORY_SEPARATOR = 40;
export const EPG_TIMEBAR_HEIGHT = 45;

/** The padding of a cell, which shows as the gap between neighbours. */
export const EPG_PROGRAMME_SPACING = 2;
export const EPG_MIN_CONTENT_OFFSET = 8;

/** The width of the fade between the sidebar and the programmes. */
export const EPG_SIDEBAR_SEPARATOR_WIDTH = 20;
export const EPG_SIDEBAR_LEFT_PADDING = StyleMetrics.CONTENT_PADDING;
export const EPG_SIDEBAR_RIGHT_PADDING = 5;
export const EPG_SIDEBAR_WIDTH =
  EPG_CHANNEL_WIDTH + EPG_SIDEBAR_LEFT_PADDING + EPG_SIDEBAR_RIGHT_PADDING;

/** The fade that ends a limited programme window. */
export const EPG_PROGRAMME_WINDOW_OVERLAY_WIDTH = 220;
export const EPG_PROGRAMME_WINDOW_OVERLAY_OFFSET = -180;
