/** The image that the OS shows until the app renders. */
export interface LaunchScreenPort {
  hide(): void;
}
