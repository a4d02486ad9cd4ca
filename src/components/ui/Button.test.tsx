/*
 * Checks what a button shows and when it calls its handlers, using two shared mocks that are
 * cleared before each test so that call counts start at zero.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '@/testing/renderInApp';
import { Button } from './Button';

const pressed = jest.fn();
const touched = jest.fn();
beforeEach(() => jest.clearAllMocks());

// The columns are the title, extra props, the texts expected on screen and the number of `onPress`
// calls. A submitted button loses its text but can still be pressed.
test.each([
  ['a button', {}, ['SAVE'], 1],
  ['a disabled button', { disabled: true }, ['SAVE'], 0],
  ['a loading button', { loading: true }, [], 0],
  ['a submitted button', { submitState: { submitted: true } }, [], 1],
])('%s', async (_, props, texts, presses) => {
  await renderInApp(<Button text="Save" testID="button" onPress={pressed} {...props} />);
  await userEvent.press(screen.getByTestId('button'));
  expect(screen.queryAllByText(/./).map(text => text.children.join(''))).toEqual(texts);
  expect(pressed).toHaveBeenCalledTimes(presses);
});

test('onPressIn replaces onPress', async () => {
  await renderInApp(<Button text="Save" onPress={pressed} onPressIn={touched} />);
  await userEvent.press(screen.getByRole('button'));
  expect(touched).toHaveBeenCalledTimes(1);
  expect(pressed).not.toHaveBeenCalled();
});
