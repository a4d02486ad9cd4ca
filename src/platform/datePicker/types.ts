/** A date-only picker. Dates are in local time. */
export interface DatePickerProps {
  value: Date;
  maximumDate: Date;
  onChange: (date: Date) => void;
  /** The value in the app's date format, for a platform whose picker is a dialog. */
  formattedValue: string;
  /** A language tag such as "en-GB". */
  locale: string;
  accessibilityLabel?: string;
}
