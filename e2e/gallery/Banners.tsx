import { DeviceManagerController } from '../../src/components/DeviceManager';

export const Banners = () => <DeviceManagerController />;
