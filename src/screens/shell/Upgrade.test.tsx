/*
 * Renders the upgrade screen with the app set up for tests, then checks the store link, the back
 * button and the text after a failed link. Links and back presses go through scripted platform
 * modules.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { back } from '@/platform/back/index.scripted';
import { links } from '@/platform/links/index.scripted';
import { withProviders } from '@/screens/withProviders';
import { DependencyManager } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { Upgrade } from './Upgrade';

test('the screen opens the app’s store page and blocks the back button', async () => {
  await setupApp();
  const app = DependencyManager.getRealmData()?.appSettings.android;
  const Screen = withProviders(Upgrade, Provider, getStore());
  render(<Screen />);

  const button = screen.getByRole('button', { name: `Update ${app?.displayName}` });
  await act(async () => fireEvent.press(button));
  expect(links.opened).toEqual([`https://play.google.com/store/apps/details?id=${app?.id}`]);
  expect(back.press()).toBe(true);

  // Only the next call to `open` fails. The async `act` lets the rejected promise settle, so the
  // button's new text is rendered before the query.
  jest.spyOn(links, 'open').mockRejectedValueOnce(new Error('There is no store'));
  await act(async () => fireEvent.press(button));
  screen.getByText('AN ERROR OCCURED. PLEASE TRY AGAIN.');
});
