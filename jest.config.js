// Not .env, which may point at a real backend.
process.loadEnvFile('.env.example');
// Keeps Node's own fetch, which can reach the local backend.
process.env.EXPO_PUBLIC_USE_RN_FETCH = 'true';

const EXTENSIONS = ['ts', 'tsx', 'js', 'jsx', 'json', 'node'];

const common = {
  roots: ['<rootDir>/src'],
  setupFilesAfterEnv: ['./src/testing/failOnErrors.ts', './src/testing/configureQueries.ts'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@realm/(.*)$': '<rootDir>/public/realms/vlk.ostrel/$1',
    // The preset would follow tsconfig.json to a declaration file.
    '^react-native-kochava-tracker$': '<rootDir>/node_modules/react-native-kochava-tracker',
    // The React Native builds of these packages are ES modules, which Jest cannot load.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^algoliasearch/lite$': '<rootDir>/node_modules/algoliasearch/dist/lite/builds/node.cjs',
  },
};

const native = {
  ...common,
  setupFiles: ['./src/testing/prepareWorker.ts'],
  // A platform port resolves to its scripted double where it has one.
  moduleFileExtensions: ['scripted.ts', 'scripted.tsx', ...EXTENSIONS],
};

// The file name picks the platform: *.test as Android, *.ios.test as iOS, *.native.test as both,
// and *.web.test in jsdom with the real browser adapters.
module.exports = {
  globalSetup: './src/testing/startBackends.ts',
  globalTeardown: './src/testing/stopBackends.ts',
  // Generous, so that a busy machine does not fail a correct test.
  testTimeout: 30_000,
  projects: [
    {
      ...native,
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src', '<rootDir>/backend'],
      testMatch: ['**/*.test.ts?(x)', '!**/*.(ios|web).test.ts?(x)'],
    },
    { ...native, preset: 'jest-expo/ios', testMatch: ['**/*.(ios|native).test.ts?(x)'] },
    {
      ...common,
      preset: 'jest-expo/web',
      testMatch: ['**/*.web.test.ts?(x)'],
      setupFiles: ['./src/testing/browserPolyfills.ts'],
      moduleFileExtensions: ['web.ts', 'web.tsx', 'web.js', ...EXTENSIONS],
    },
  ],
};
