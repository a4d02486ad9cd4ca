/** The app's browser tabs share its storage, and therefore its session. A device runs no second one. */
export interface OtherTabsPort {
  /** Tells the other tabs that the user may have changed. */
  reportUser(): void;
  onUserReported(listener: () => void): void;
  /** Starts this tab over. */
  restart(): void;
}
