process.env.NODE_ENV = 'production';
process.env.BABEL_ENV = 'test';
const app = require('../jest.config');

// The app's modules import React Native, which only Jest can load outside a bundle.
module.exports = {
  ...app,
  rootDir: '..',
  roots: ['<rootDir>/bench'],
  testMatch: ['**/*.bench.ts'],
  globalSetup: undefined,
  globalTeardown: undefined,
  setupFilesAfterEnv: [],
  reporters: ['<rootDir>/bench/failures.js'],
};
