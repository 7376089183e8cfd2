const { sandboxSettings } = require('./tools/build-settings');

Object.assign(process.env, sandboxSettings());
process.env.TZ = 'America/Bogota';

module.exports = {
  preset: 'jest-expo/ios',
  transform: {
    // Members run what the React compiler has made of our components, and so do the tests.
    '^(?!.*/node_modules/).*\\.[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'metro', platform: 'ios', supportsReactCompiler: true } },
    ],
  },
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/test'],
  // Timers of the query cache and of the sandbox's faults may outlive the last test.
  forceExit: true,
  // They still ask for the time then, and Jest would warn of it.
  testEnvironmentOptions: { globalsCleanup: 'off' },
  // Tests run as an iPhone, which names few roles: they get the roles of browsers and Android.
  moduleNameMapper: { '^\\.{1,2}(/control)?/spoken$': '<rootDir>/src/kit/control/spoken.ts' },
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|@react-navigation|standard-navigation|jose|@noble|hono|@hono)([-/]|$))',
  ],
};
