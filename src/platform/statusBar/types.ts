export interface StatusBarPort {
  show(): void;
  hide(): void;
}
