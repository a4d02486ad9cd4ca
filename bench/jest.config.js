process.env.NODE_ENV = 'production';
process.env.BABEL_ENV = 'test';
const { projects, testTimeout } = require('../jest.config');

const [android] = projects;

// The app's modules import React Native, which only Jest can load outside a bundle.
module.exports = {
  ...android,
  testTimeout,
  rootDir: '..',
  roots: ['<rootDir>/bench'],
  testMatch: ['**/*.bench.ts'],
  setupFilesAfterEnv: [],
  reporters: ['<rootDir>/bench/failures.js'],
};
