/*
 * Renders the cast device manager controller alone, without any props.
 */
import { DeviceManagerController } from '@/components/cast';

export const Banners = () => <DeviceManagerController />;
