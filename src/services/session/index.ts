export { AuthenticationManager, NO_TOKENS, updateSession } from './AuthenticationManager';
export { decode, decodeUser } from './sessionUser';
export type * from './types';
export { setUserSegment, userSegments } from './userSegments';
