const { readdirSync } = require('node:fs');

const rooms = readdirSync(`${__dirname}/src`).join('|');

// Tests talk to the recorder of each device service, never to the device.
const modules = {
  '\\.svg$': '<rootDir>/scripts/jest/emptyIcon.js',
  '^platform/([^/]+)$': '<rootDir>/src/platform/$1/memory',
  [`^(${rooms})/(.*)$`]: '<rootDir>/src/$1/$2',
  '^testing/(.*)$': '<rootDir>/testing/$1',
  '^assets/(.*)$': '<rootDir>/packages/assets/$1',
  '^@react-native-vector-icons/material-design-icons$': '<rootDir>/scripts/jest/emptyIcon.js',
};

module.exports = {
  projects: [
    {
      // Rules, tables and transforms: everything that draws nothing.
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,stand-in,scripts}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
      transformIgnorePatterns: ['node_modules/'],
      moduleNameMapper: { '^design/icons$': '<rootDir>/scripts/jest/plainIcons.js', ...modules },
    },
    {
      displayName: 'screens',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/setupScreens.js'],
      transformIgnorePatterns: [
        'node_modules/(?!((jest-)?react-native|@react-native|expo|@expo|@react-navigation|@ronradtke|@blazejkustra|react-redux|immer|@reduxjs))',
      ],
      moduleNameMapper: modules,
    },
  ],
};
