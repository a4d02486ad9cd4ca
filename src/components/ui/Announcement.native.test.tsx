/*
 * Spies on the platform's announcement call. The message is rendered twice and then changed, so
 * three renders must give two calls, the first of them on mount.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Announcement } from './Announcement';

test('the screen reader reads out the message, and then only a new one', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const view = await render(<Announcement message="Too short" />);
  await view.rerender(<Announcement message="Too short" />);
  await view.rerender(<Announcement message="Too long" />);
  expect(announce.mock.calls.map(([message]) => message)).toEqual(['Too short', 'Too long']);
});
