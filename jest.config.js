// Packages that ship modules only, or React Native sources, and so must be transformed.
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'standard-navigation',
  'expo(nent)?',
  '@expo(nent)?/',
  'expo-',
  '@noble/',
  '@scure/',
  'nitro-core',
  'use-latest-callback',
  '(react-)?redux',
].join('|');
const transformIgnorePatterns = [`node_modules/(?!(.*/node_modules/)?(${transformed}))`];
const alias = {'^@/(.*)$': '<rootDir>/src/$1', '^@locales/(.*)$': '<rootDir>/locales/$1'};

module.exports = {
  projects: [
    {
      // Code that needs no React Native: the quick ones.
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.ts'],
      transform: {'\\.[jt]sx?$': 'babel-jest'},
      transformIgnorePatterns,
      moduleNameMapper: alias,
    },
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest-setup.js'],
      transformIgnorePatterns,
      moduleNameMapper: {
        ...alias,
        '^react-native-worklets$': 'react-native-worklets/src/mock',
      },
    },
  ],
};
