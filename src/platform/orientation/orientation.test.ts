/*
 * Runs the device adapter and the real orientation library on top of a mocked native module. The
 * tests check which native value each lock ends up as, and which native events reach a listener as
 * the app's own orientation names.
 */
import { Orientation } from 'react-native-orientation-director';
import type { OrientationPort } from './types';

const mockNative = {
  lockTo: jest.fn(),
  onDeviceOrientationChanged: jest.fn(),
  enableOrientationSensors: jest.fn(),
  disableOrientationSensors: jest.fn(),
  isAutoRotationEnabled: jest.fn(() => true),
};
jest.mock(
  '../../../node_modules/react-native-orientation-director/lib/module/NativeOrientationDirector',
  () => ({
    __esModule: true,
    // Jest hoists the mock above the constants, so a getter puts off reading `mockNative` until it
    // has been assigned.
    get default() {
      return mockNative;
    },
  }),
);

// The extension selects the device adapter instead of the scripted one.
const { orientation } = jest.requireActual<{ orientation: OrientationPort }>('./index.ts');

// The landscape sides swap: the app names the device's side, the native call takes the
// interface's.
test.each([
  ['portrait', Orientation.portrait],
  ['landscape', Orientation.landscape],
  ['landscapeLeft', Orientation.landscapeRight],
  ['landscapeRight', Orientation.landscapeLeft],
] as const)('a %s lock is converted to the interface orientation', (lock, expected) => {
  orientation.lock(lock);
  expect(mockNative.lockTo).toHaveBeenLastCalledWith(expected);
});

test('device orientations are reported unless the user locks the rotation', () => {
  const remove = jest.fn();
  mockNative.onDeviceOrientationChanged.mockReturnValue({ remove });
  const reported: string[] = [];
  const unsubscribe = orientation.onDeviceOrientationChange(value => reported.push(value));

  // The handler that the library registered natively; calling it plays the part of the device.
  const [emit] = mockNative.onDeviceOrientationChanged.mock.lastCall;
  for (const value of [Orientation.landscapeLeft, Orientation.faceUp, Orientation.unknown]) {
    emit({ orientation: value });
  }
  // From here on the rotation is locked, so the next event must not add a fourth entry.
  mockNative.isAutoRotationEnabled.mockReturnValue(false);
  emit({ orientation: Orientation.landscapeRight });
  expect(reported).toEqual(['LANDSCAPE-LEFT', 'FACE-UP', 'UNKNOWN']);

  unsubscribe();
  expect(remove).toHaveBeenCalled();
  // Without listeners the library also turns the sensors off.
  expect(mockNative.disableOrientationSensors).toHaveBeenCalled();
});
