import type { CastSdk } from './cast/sdk';
import type { OrientationLock, Orientations } from './orientation/types';
import type { PushMessage } from './push/types';

type Permission = 'notifications' | 'tracking';
type PermissionStatus = 'granted' | 'denied' | 'undetermined';

interface DevicePermissions {
  status(permission: Permission): PermissionStatus;
  /** Prompts only while the status is undetermined. */
  request(permission: Permission): Promise<PermissionStatus>;
}

interface DeviceNotifications {
  getLaunchMessage(): PushMessage | null;
  display(message: PushMessage): void;
  on(event: 'message' | 'opened' | 'pressed', listener: (message: PushMessage) => void): () => void;
}

/** The simulated device that the device page puts around the app in a browser. */
interface DeviceFrame {
  lockOrientation(lock: OrientationLock): void;
  onShake(listener: () => void): () => void;
  onSharePlaySession(listener: (event: unknown) => void): () => void;
  onTurn(listener: (orientation: Orientations) => void): () => void;
  setStatusBarHidden(isHidden: boolean): void;
  cast: CastSdk & { showDialog(): void };
  permissions: DevicePermissions;
  notifications: DeviceNotifications;
  /** Lists a call that an analytics vendor has received. */
  logAnalytics(vendor: string, name: string, details?: unknown): void;
}

/** Undefined when the app runs without the device page. */
export const { deviceFrame } = globalThis as { deviceFrame?: DeviceFrame };

/** Without the device page there is no system to prompt, so every permission is granted. */
export const devicePermissions: DevicePermissions = deviceFrame?.permissions ?? {
  status: () => 'granted',
  request: async () => 'granted',
};
