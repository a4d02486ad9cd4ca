// Runs before the modules of an Android or iOS bundle. After a connection that broke off, Expo's own
// `fetch` resolves with part of the body (Android) or never settles (iOS). This is its switch for
// React Native's `fetch`. It is not set in .env, because Metro's cache would keep the old value.
process.env = { EXPO_PUBLIC_USE_RN_FETCH: 'true', ...process.env };
