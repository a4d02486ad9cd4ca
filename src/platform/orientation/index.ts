import Director, {
  AutoRotation,
  Orientation,
  OrientationType,
} from 'react-native-orientation-director';
import { createLock } from './createLock';
import { type OrientationPort, Orientations } from './types';

const DEVICE_ORIENTATIONS: Partial<Record<Orientation, Orientations>> = {
  [Orientation.faceDown]: Orientations.FACE_DOWN,
  [Orientation.faceUp]: Orientations.FACE_UP,
  [Orientation.landscapeLeft]: Orientations.LANDSCAPE_LEFT,
  [Orientation.landscapeRight]: Orientations.LANDSCAPE_RIGHT,
  [Orientation.portrait]: Orientations.PORTRAIT,
  [Orientation.portraitUpsideDown]: Orientations.PORTRAIT_UPSIDEDOWN,
};

export const orientation: OrientationPort = {
  // The library defaults to interface sides, which are the opposite of the device's.
  ...createLock(lock => Director.lockTo(Orientation[lock], OrientationType.device)),
  onDeviceOrientationChange(listener) {
    const subscription = Director.listenForDeviceOrientationChanges(event => {
      // iOS reports nothing while the user has locked the rotation, but Android does.
      if (Director.isAutoRotationEnabled() === AutoRotation.disabled) return;
      listener(DEVICE_ORIENTATIONS[event.orientation] ?? Orientations.UNKNOWN);
    });
    return () => subscription.remove();
  },
};
