import { View } from 'react-native';
import type { DatePickerProps } from './types';

/** Tests find it by its test id, read `value` and fire `change` with a date. */
export const DatePicker = (props: DatePickerProps) => <View {...props} testID="DATE_WHEEL" />;
