export interface KeepAwakePort {
  /** Keeps the screen from dimming and locking until the returned function is called. */
  hold(): () => void;
}
