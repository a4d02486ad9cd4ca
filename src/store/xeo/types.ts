export interface XeoState {
  /** The companion chat's token, once the chat service has accepted it. */
  xeoToken: string | null;
}
