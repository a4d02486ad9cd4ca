/*
 * Covers the form fields through their public exports, partly by rendering them in the app and
 * partly by calling the helper functions directly. Callbacks are mocks, so the tests can check
 * what is reported and also when.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { isRootKept } from '@/components/hooks/useKeepRoot';
import { renderInApp } from '@/testing/renderInApp';
import { ActionSheetDatePicker, getFieldError, parseOptions, TextInputField } from '.';

test('an e-mail address is reported without the blanks around it', async () => {
  const onChangeText = jest.fn();
  await renderInApp(
    <TextInputField
      name="email"
      label=""
      value=""
      type="email"
      onChangeText={onChangeText}
      testID="field"
    />,
  );
  // The blanks on both sides show that the text is trimmed at the start as well as at the end.
  fireEvent.changeText(screen.getByTestId('field'), ' ada@velk.example ');
  expect(onChangeText).toHaveBeenCalledWith('ada@velk.example');
});

test('a field keeps the root while it holds text', async () => {
  const field = { name: 'email', label: '', onChangeText() {} };
  const { rerender } = await renderInApp(<TextInputField {...field} value="" />);
  // The order matters: the field first gains text and then loses it, and the state is read after
  // each render.
  const results = ['a', ''].map(value => {
    rerender(<TextInputField {...field} value={value} />);
    return isRootKept();
  });
  expect(results).toEqual([true, false]);
});

test('an error names the length that its rule allows', () => {
  const rules = [
    { errorMessage: 'isTooLong', maxLength: 12 },
    { errorMessage: 'isTooShort', minLength: 4 },
  ];
  // The maximum is the first length that is too long, so 12 is reported as 11. The minimum is
  // itself allowed, so 4 stays 4.
  const field = { fieldName: 'postalCode', fieldLabel: '' };
  expect(getFieldError('isTooLong', field, rules).message).toContain('AT MOST 11 ');
  expect(getFieldError('isTooShort', field, rules).message).toContain('AT LEAST 4 ');
});

test('an option without a value uses its label', () => {
  // B has no value part and C has an empty one, so both fall back to the label. The extra part
  // after C is ignored.
  expect(parseOptions('A;a|B|C;;x')).toEqual([
    { label: 'A', value: 'a' },
    { label: 'B', value: 'B' },
    { label: 'C', value: 'C' },
  ]);
});

test('the date sheet starts on the local day of its value, and reports after closing', async () => {
  const [onChange, onPressClose] = [jest.fn(), jest.fn()];
  await renderInApp(
    <ActionSheetDatePicker value="1990-03-01" onChange={onChange} onPressClose={onPressClose} />,
  );
  const wheel = screen.getByTestId('DATE_WHEEL');
  // Months count from 0 in `Date`, so 2 is March.
  expect(wheel.props.value).toEqual(new Date(1990, 2, 1));

  // Late evening on the last day of the year exposes a mix-up with UTC: west of Greenwich, the UTC
  // date would already be 1 January 1992.
  fireEvent(wheel, 'change', new Date(1991, 11, 31, 23, 30));
  fireEvent.press(screen.getByTestId('DATE_PICKER_SELECT_BUTTON'));
  expect(onChange).not.toHaveBeenCalled();
  // The mock does not run the function it receives, so calling it here stands for the sheet having
  // closed.
  onPressClose.mock.lastCall[0]();
  expect(onChange).toHaveBeenCalledWith('1991-12-31');
});
