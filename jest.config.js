const { existsSync } = require('node:fs');
process.loadEnvFile(existsSync('.env') ? '.env' : '.env.example');

module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/backend'],
  // Tests meet a platform port's scripted stand-in where it has one.
  moduleFileExtensions: ['scripted.ts', 'scripted.tsx', 'ts', 'tsx', 'js', 'jsx', 'json', 'node'],
};
