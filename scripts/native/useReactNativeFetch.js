// Runs before the modules of an Android or iOS bundle. After a connection that broke off, Expo's own
// `fetch` resolves with part of the body (Android) or never settles (iOS). This is its switch for
// React Native's `fetch`; set in .env, it would have no effect on a release build.
process.env = { EXPO_PUBLIC_USE_RN_FETCH: 'true', ...process.env };
