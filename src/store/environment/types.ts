export interface EnvironmentState {
  /** The API environment in use. */
  env: string;
  /** True while the services are built for another environment. */
  isUpdating: boolean;
}
