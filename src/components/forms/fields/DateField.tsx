/*
 * Shows a stored day in the user's format and opens the date sheet to change it, while
 * `SelectField` supplies the box, the error line and the clear button.
 */
import { TestIDs } from '@/config/testIDs';
import { showActionSheet } from '@/navigation';
import { getDate } from '@/services/dates';
import { ActionSheetDatePicker, parseDate } from './ActionSheetDatePicker';
import { SelectField, type SelectFieldProps } from './SelectField';

interface Props extends Pick<SelectFieldProps, 'label' | 'error' | 'onClear' | 'fieldTestID'> {
  /** "YYYY-MM-DD", or empty. */
  value?: string;
  onChange: (date: string) => void;
}

/**
 * An empty string has to become undefined here, because `SelectField` falls back to its label for
 * undefined text alone.
 */
export const DateField = ({ value, onChange, ...props }: Props) => (
  <SelectField
    {...props}
    text={value ? getDate(parseDate(value).getTime()) : undefined}
    onPress={() =>
      showActionSheet(ActionSheetDatePicker, { value, onChange, actionSheetTitle: props.label })
    }
    testID={TestIDs.DATE_PICKER_SELECT_BUTTON}
    textTestID={TestIDs.DATE_PICKER_VALUE}
  />
);
