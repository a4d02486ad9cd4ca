export { authTokensSchema, sessionUserSchema } from './schemas';
export { decode, decodeUser } from './sessionUser';
export * from './types';
export { UserSegmentManager } from './UserSegmentManager';
