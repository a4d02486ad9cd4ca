/*
 * Types into the field, clears it and passes new values from outside, checking the text, the
 * counter and the reported changes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { TestIDs } from '@/config/testIDs';
import { renderInApp } from '@/testing/renderInApp';
import { VLKTextInput } from './VLKTextInput';

const field = () => screen.getByTestId('field');
const clearButton = () => screen.queryByTestId(TestIDs.ERASE_TEXT_BUTTON);

test('the counter follows what is typed and cleared', async () => {
  const changed = jest.fn();
  await renderInApp(
    <VLKTextInput
      testID="field"
      maxLength={30}
      showClearButton
      showLetterCount
      onChangeText={changed}
    />,
  );
  expect(clearButton()).toBeNull();
  fireEvent.changeText(field(), 'Cup');
  // 30 allowed characters less the 3 of "Cup".
  expect(screen.getByText('27')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId(TestIDs.ERASE_TEXT_BUTTON));
  expect(screen.getByText('30')).toBeOnTheScreen();
  expect(clearButton()).toBeNull();
  // Clearing is reported like typing, with an empty string.
  expect(changed.mock.calls).toEqual([['Cup'], ['']]);
});

test('a new value fills only an empty field', async () => {
  const { update } = await renderInApp(<VLKTextInput testID="field" />);
  update(<VLKTextInput testID="field" value="Late" />);
  expect(field().props.value).toBe('Late');
  fireEvent.changeText(field(), 'Mine');
  // The field already holds the user's text, so this value must not appear, unlike "Late" above,
  // which met an empty field.
  update(<VLKTextInput testID="field" value="Later" />);
  expect(field().props.value).toBe('Mine');
});
