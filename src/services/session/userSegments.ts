/** The user's segments, for code outside the app's own, such as an advertising module. */
export const userSegments = new Map<string, string[]>();

export const setUserSegment = (key: string, values: string[]) => void userSegments.set(key, values);
