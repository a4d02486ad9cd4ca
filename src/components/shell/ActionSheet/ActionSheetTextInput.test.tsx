import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { ActionSheetTextInput } from '.';

test('a changed value can be saved, and the sheet goes back after a successful save', async () => {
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
  save();
  expect(onButtonPress).toHaveBeenCalledTimes(2);

  rerender(<Sheet {...props} isLoading />);
  rerender(<Sheet {...props} isLoading={false} />);
  save();
  expect(onButtonPress).toHaveBeenCalledTimes(2);
  expect(back).not.toHaveBeenCalled();
  await waitFor(() => expect(back).toHaveBeenCalled());
  expect(dismiss).not.toHaveBeenCalled();
});
