import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { type ContentItem, isOffAir } from '@/api/contentModel';
import { useAsyncPress } from '@/components/hooks/useAsyncPress';
import { Button } from '@/components/ui/Button';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { calendar } from '@/platform/calendar';
import type { CalendarEvent } from '@/platform/calendar/types';
import { storage } from '@/platform/storage';
import { callErrorAlert } from '@/services/alerts';
import { Analytics } from '@/services/analytics';
import { checkAndRequestPermission } from '@/services/checkAndRequestPermission';
import { SupportedFeatures } from '@/services/features';
import { getLabel } from '@/services/translations';

const DEFAULT_DURATION = 3 * 3_600_000;

interface Props {
  currentEvent: ContentItem;
  showText?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Renders nothing for anything but an upcoming event with a start date. */
export function AddToCalendarButton({ currentEvent, showText = false, style, textStyle }: Props) {
  const { onPress } = useAsyncPress(() => addToCalendar(currentEvent));
  const hasEntry = isOffAir(currentEvent) && currentEvent.startDate !== undefined;
  if (!SupportedFeatures.config.enableAddToCalendar || !hasEntry) return null;

  const label = getLabel('addToCalendar');
  const shared = {
    icon: 'AddToCalendar',
    onPress,
    testID: TestIDs.ADD_TO_CALENDAR_BUTTON,
  } as const;
  return showText ? (
    <Button
      {...shared}
      primary
      text={label}
      style={[styles.button, style]}
      textStyle={[styles.text, textStyle]}
    />
  ) : (
    <ButtonIcon {...shared} label={label} style={style} />
  );
}

function toCalendarEvent(item: ContentItem, eventId: string): CalendarEvent {
  const { title = '', description, location, startDate = Number.NaN, endDate } = item;
  return {
    title,
    startDate: new Date(startDate).toISOString(),
    endDate: new Date(endDate || startDate + DEFAULT_DURATION).toISOString(),
    location,
    notes: description,
    eventId,
  };
}

/** Opens the item's calendar event, or offers to create it if the calendar has none. */
async function addToCalendar(item: ContentItem) {
  try {
    if (!(await checkAndRequestPermission('calendar', getLabel('calendar')))) return;
    const key = `calendar_${item.id}`;
    const event = toCalendarEvent(item, (await storage.get(key)) ?? '');
    try {
      await calendar.viewEvent(event);
    } catch {
      const { identifier } = await calendar.createEvent(event);
      if (!identifier) return;
      await storage.set(key, identifier);
      Analytics.track('calendar.add', { id: item.id, title: item.title });
    }
  } catch (error) {
    callErrorAlert(error);
  }
}

const { FONT_SIZE_SMALL } = StyleMetrics;

const styles = StyleSheet.create({
  button: { minHeight: 3 * FONT_SIZE_SMALL, borderRadius: 1.5 * FONT_SIZE_SMALL },
  text: { fontSize: FONT_SIZE_SMALL },
});
