import { DeviceManagerController } from '@/components/cast/DeviceManager';

export const Banners = () => <DeviceManagerController />;
