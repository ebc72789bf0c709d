const { readdirSync } = require('node:fs');

// Jest keeps a value that the shell has set, such as "development", with which no component renders.
process.env.NODE_ENV = 'test';

const rooms = readdirSync(`${__dirname}/src`).join('|');

const paths = {
  '\\.svg$': '<rootDir>/scripts/jest/emptyModule.js',
  '^stacktrace-js$': '<rootDir>/scripts/jest/callStack.js',
  [`^(${rooms})/(.*)$`]: '<rootDir>/src/$1/$2',
  '^testing/(.*)$': '<rootDir>/testing/$1',
  '^assets/(.*)$': '<rootDir>/packages/assets/$1',
  '^@react-native-vector-icons/material-design-icons$': '<rootDir>/scripts/jest/emptyModule.js',
};

const mapPorts = (...files) => ({
  '^platform/([^/]+)$': files.map((file) => `<rootDir>/src/platform/$1${file}`),
});

// Tests use the first of these files that a port has.
const modules = { ...mapPorts('/memory', '/simulated', ''), ...paths };

const drawing = {
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jest/plainClock.js'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|@ronradtke|@blazejkustra|@preeternal|@shopify|@adobe|@contentsquare|@heap|@sourcepoint|@ua|react-redux|immer|@reduxjs|yoga-layout))',
  ],
};

// Runs the whole app with the phone's version of each port and fake native modules.
const phone = (platform) => ({
  ...drawing,
  displayName: platform,
  preset: `jest-expo/${platform}`,
  testMatch: ['<rootDir>/phones/**/*.test.ts'],
  moduleNameMapper: {
    // Jest would resolve this file of the Firebase kit to its browser version. Use the phone's
    // version, as Metro does.
    '^@react-native-firebase/app/dist/module/internal/nativeModule$':
      '<rootDir>/node_modules/@react-native-firebase/app/dist/module/internal/nativeModule.ios.js',
    ...mapPorts('', '/simulated'),
    ...paths,
  },
});

module.exports = {
  projects: [
    {
      // Rules, tables and other code that renders nothing.
      displayName: 'logic',
      testEnvironment: 'node',
      setupFiles: ['<rootDir>/scripts/jest/matchLikePhones.js'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/startAfresh.js'],
      testMatch: ['<rootDir>/{src,stand-in,scripts,environments}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
      transformIgnorePatterns: ['node_modules/'],
      moduleNameMapper: {
        '^design/icons$': '<rootDir>/scripts/jest/plainIcons.js',
        // The hooks of the operations import it, but these tests never call them.
        '^@react-navigation/native$': '<rootDir>/scripts/jest/emptyModule.js',
        ...modules,
      },
    },
    {
      displayName: 'screens',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      ...drawing,
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/setupScreens.js'],
      moduleNameMapper: modules,
    },
    phone('ios'),
    phone('android'),
  ],
};
