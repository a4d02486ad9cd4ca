const segments = new Map<string, string[]>();

/** The current user's segments, for third-party code such as an advertising SDK. */
export const UserSegmentManager = {
  getUserSegments: () => Object.fromEntries(segments),
  setUserSegment: (key: string, values: string[]) => void segments.set(key, values),
  clear: () => segments.clear(),
};
