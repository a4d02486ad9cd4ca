/*
 * Renders the button around one child and expects the system picker with both tints on iOS, and
 * the child alone on the other platform.
 */
import { render, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';

// A string as the component makes a host element, so toJSON reports "SystemButton" as its type.
jest.mock('@douglowder/expo-av-route-picker-view', () => ({
  ExpoAvRoutePickerView: 'SystemButton',
}));
const { AirPlayButton } = jest.requireActual<typeof import('.')>('./index.tsx');

test('iOS has a button of its own, and Android shows that of the app', () => {
  render(
    <AirPlayButton size={44} color="#FFFFFF" activeColor="#FF0000">
      <Text>AirPlay</Text>
    </AirPlayButton>,
  );
  expect(screen.toJSON()).toMatchObject(
    Platform.OS === 'ios'
      ? { type: 'SystemButton', props: { tintColor: '#FFFFFF', activeTintColor: '#FF0000' } }
      : { type: 'Text', children: ['AirPlay'] },
  );
});
