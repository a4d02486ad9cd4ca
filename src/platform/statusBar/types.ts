/**
 * Controls the system status bar: true shows it, false hides it.
 */
export interface StatusBarPort {
  setVisible(isVisible: boolean): void;
}
