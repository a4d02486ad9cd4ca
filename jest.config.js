const { existsSync } = require('node:fs');
process.loadEnvFile(existsSync('.env') ? '.env' : '.env.example');
// Leaves Node's own fetch in place, which reaches the local backend.
process.env.EXPO_PUBLIC_USE_RN_FETCH = 'true';

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  // Tests meet a platform port's scripted stand-in where it has one.
  moduleFileExtensions: ['scripted.ts', 'scripted.tsx', 'ts', 'tsx', 'js', 'jsx', 'json', 'node'],
};
