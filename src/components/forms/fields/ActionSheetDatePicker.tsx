/*
 * Shows a date picker in an action sheet and reports the chosen day as text. The day being picked
 * lives in local state, so turning the picker changes nothing outside until the select button is
 * pressed. That press formats the day, asks the sheet to close and hands over the report as a
 * callback. Days are read and shown in local time, which keeps the text and the picker on the same
 * calendar day.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import type { ActionSheetContentProps } from '@/navigation';
import { DatePicker } from '@/platform/datePicker';
import { dates } from '@/platform/dates';
import { format, getDate } from '@/services/dates';
import { getLabel, getLanguage } from '@/services/translations';

/** Reads "YYYY-MM-DD" as a local day. Without a time, `Date` would read it as UTC. */
export const parseDate = (text: string) => new Date(`${text}T00:00:00`);

/**
 * `onPressClose` comes from the sheet and takes the function to run once it has closed.
 */
interface Props extends Pick<ActionSheetContentProps, 'onPressClose'> {
  value?: string;
  /** Receives "YYYY-MM-DD" after the sheet has closed. */
  onChange: (date: string) => void;
}

export const ActionSheetDatePicker = memo(function ActionSheetDatePicker({
  value,
  onChange,
  onPressClose,
}: Props) {
  const { colors } = useRealm().theme;
  // Kept in state so that the latest allowed date stays the same object while the sheet is
  // mounted.
  const [today] = useState(() => new Date());
  const [date, setDate] = useState(value ? parseDate(value) : today);
  const [previousValue, setPreviousValue] = useState(value);
  // Adjusts the state while rendering, so the old day is not painted first. `previousValue` must
  // be updated here, or the condition would stay true and render without end.
  if (value !== previousValue) {
    setPreviousValue(value);
    // A value that becomes empty leaves the picker on the day it already shows.
    if (value) setDate(parseDate(value));
  }

  // The text is fixed before closing starts, so the callback does not depend on later state.
  const select = () => {
    const text = dates.format(date.getTime(), format.ACTION_SHEET_DATE_PICKER);
    onPressClose(() => onChange(text));
  };

  return (
    // This Pressable swallows taps between the controls, which would close the sheet.
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[styles.sheet, { backgroundColor: tint(colors.background) }]}
    >
      <DatePicker
        value={date}
        maximumDate={today}
        onChange={setDate}
        formattedValue={getDate(date.getTime())}
        locale={getLanguage().replace('_', '-')}
        accessibilityLabel={getLabel('select')}
      />
      <ButtonRow style={styles.buttons}>
        <Button
          primary
          fullWidth
          text={getLabel('select')}
          onPress={select}
          testID={TestIDs.DATE_PICKER_SELECT_BUTTON}
        />
      </ButtonRow>
    </Pressable>
  );
});

/**
 * `paddingBottom` takes precedence over `padding` at the lower edge.
 */
const styles = StyleSheet.create({
  sheet: {
    padding: StyleMetrics.ACTION_SHEET_PADDING,
    paddingBottom: StyleMetrics.BOTTOM_SPACE_HEIGHT,
  },
  buttons: { marginTop: StyleMetrics.GUTTER },
});
