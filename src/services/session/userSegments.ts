/** The user's segments, for third-party code such as an advertising SDK. */
export const userSegments = new Map<string, string[]>();

export const setUserSegment = (key: string, values: string[]) => void userSegments.set(key, values);
