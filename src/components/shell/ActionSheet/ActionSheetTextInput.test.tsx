import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { ActionSheetTextInput } from '.';

test('the button and the keyboard save a changed value, and the sheet goes back afterwards', async () => {
  await setupApp();
  const [onButtonPress, back, dismiss] = [jest.fn(), jest.fn(), jest.fn()];
  const Sheet = withProviders(ActionSheetTextInput, Provider, getStore());
  const props = { title: 'Rename', input: 'Old', onButtonPress, back, dismiss };
  const { rerender } = render(<Sheet {...props} isLoading={false} />);
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

  save();
  fireEvent.changeText(screen.getByDisplayValue('Old'), 'New');
  save();
  expect(onButtonPress.mock.calls).toEqual([['New']]);

  rerender(<Sheet {...props} isLoading />);
  rerender(<Sheet {...props} isLoading={false} error="Taken" />);
  fireEvent(screen.getByDisplayValue('New'), 'submitEditing');
  expect(onButtonPress).toHaveBeenCalledTimes(2);

  rerender(<Sheet {...props} isLoading />);
  rerender(<Sheet {...props} isLoading={false} />);
  save();
  expect(onButtonPress).toHaveBeenCalledTimes(2);
  expect(back).not.toHaveBeenCalled();
  await waitFor(() => expect(back).toHaveBeenCalled());
  expect(dismiss).not.toHaveBeenCalled();
});
