const { existsSync } = require('node:fs');
process.loadEnvFile(existsSync('.env') ? '.env' : '.env.example');
// Leaves Node's own fetch in place, which reaches the local backend.
process.env.EXPO_PUBLIC_USE_RN_FETCH = 'true';

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  globalSetup: './src/testing/startBackends.ts',
  globalTeardown: './src/testing/stopBackends.ts',
  setupFiles: ['./src/testing/prepareWorker.ts'],
  // A busy machine is slow, not wrong.
  testTimeout: 30_000,
  setupFilesAfterEnv: ['./src/testing/failOnErrors.ts'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // The React Native builds of these packages are ES modules, which Jest cannot load.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^algoliasearch/lite$': '<rootDir>/node_modules/algoliasearch/dist/lite/builds/node.cjs',
  },
  // Tests meet a platform port's scripted stand-in where it has one.
  moduleFileExtensions: ['scripted.ts', 'scripted.tsx', 'ts', 'tsx', 'js', 'jsx', 'json', 'node'],
};
