/*
 * Checks which notices the overlay accepts for a given video, and that an accepted one appears and
 * goes away again. The first test calls `acceptNotice` directly; the second renders the overlay in
 * a signed-in app and publishes through the test backend.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { DeviceInfo } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { pubnubChannels } from '@/store/realtime';
import { getActiveSession } from '@/store/session/slice';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { acceptNotice } from './notice';
import { VCIDOverlay } from './VCIDOverlay';

// A field that is left out restricts nothing, and an unknown position is no reason to refuse. The
// video must match as a number: 7 passes, "7" does not.
test.each([
  ['{}', true],
  ['{"video":7,"vcidType":"LIVE"}', true],
  ['{"vcidType":"ALL","position":"ELSEWHERE"}', true],
  ['{"video":8}', false],
  ['{"video":"7"}', false],
  ['{"vcidType":"VOD"}', false],
  ['not JSON', false],
])('for the live event 7, the notice %s is accepted: %s', (message, isAccepted) => {
  expect(acceptNotice(message, { id: 7, type: 'LIVE' }) !== undefined).toBe(isAccepted);
});

test('a notice shows the user id at its position until it expires', async () => {
  const app = await setupSignedInApp();
  await DeviceInfo.init();
  await overrideRealm({ vcidInjection: 'ENABLED' });
  render(<VCIDOverlay id={7} type="LIVE" isFullScreen />, {
    wrapper: withProviders(({ children }) => children, Provider, getStore()),
  });
  const notice = JSON.stringify({ exidFormat: 'LONG', position: 'BOTTOM_RIGHT', duration: 1 });

  // A message that is published before the subscription is established is lost.
  await waitFor(async () => {
    await app.backend.publish(pubnubChannels.vcid(), notice);
    expect(screen.getByTestId('viewerId')).toHaveStyle({
      justifyContent: 'flex-end',
      alignItems: 'flex-end',
    });
    // The fallback text makes the lookup fail when the session has no user.
    expect(screen.getByText(getActiveSession(app.state).user?.sub ?? 'no user')).toBeTruthy();
  });
  // `queryByTestId` returns null for a missing element, where `getByTestId` would throw.
  await waitFor(() => expect(screen.queryByTestId('viewerId')).toBeNull());
});
