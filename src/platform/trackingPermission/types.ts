/** Only iOS has this permission; elsewhere it is unavailable. */
export type TrackingStatus = 'granted' | 'denied' | 'undetermined' | 'unavailable';

/** The App Tracking Transparency permission. */
export interface TrackingPermissionPort {
  status(): Promise<TrackingStatus>;
  /** The system shows its prompt only while the status is undetermined. */
  request(): Promise<TrackingStatus>;
}
