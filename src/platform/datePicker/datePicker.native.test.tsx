import DateTimePicker from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

jest.mock('@react-native-community/datetimepicker', () => () => null);
const { DatePicker } = jest.requireActual<typeof import('.')>('./index.tsx');

test('reports the chosen date, and keeps the Android dialog closed until the date is tapped', () => {
  const [today, chosen, onChange] = [new Date(), new Date(1990, 2, 1), jest.fn()];
  render(
    <DatePicker
      value={today}
      maximumDate={today}
      onChange={onChange}
      formattedValue="Today"
      locale="en"
    />,
  );
  const picker = screen.UNSAFE_getByType(DateTimePicker);
  expect(picker.props).toMatchObject({ mode: 'date', maximumDate: today });

  fireEvent(picker, 'valueChange', {}, chosen);
  expect(onChange).toHaveBeenCalledWith(chosen);
  if (Platform.OS !== 'android') return;
  expect(screen.UNSAFE_queryByType(DateTimePicker)).toBeNull();
  fireEvent.press(screen.getByText('Today'));
  expect(screen.UNSAFE_queryByType(DateTimePicker)).not.toBeNull();
});
