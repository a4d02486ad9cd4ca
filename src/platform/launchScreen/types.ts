/** The picture that the system shows until the app draws. */
export interface LaunchScreenPort {
  hide(): void;
}
