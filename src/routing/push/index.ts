export { PushNotificationManager } from './PushNotificationManager';
