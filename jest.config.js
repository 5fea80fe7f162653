/** Libraries that ship modern modules only and must be translated for Node. */
const MODERN = [
  '(jest-)?react-native[^/]*',
  '@react-native[^/]*',
  '@?expo[^/]*',
  'd3-[^/]*',
  'internmap',
  'uuid',
  'redux-observable',
  'yoga-layout',
  'react-redux',
];

// Members live west of London, where a day that is read as a moment is the day before.
process.env.TZ = 'America/Denver';

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/ios',
  roots: ['<rootDir>/App', '<rootDir>/packages', '<rootDir>/shell', '<rootDir>/sandbox'],
  runtime: '<rootDir>/scripts/jest.runtime.cjs',
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [`/node_modules/(?!(${MODERN.join('|')})(/|$))`],
  // The first test of a screen loads most of the app, and other work may keep the machine busy.
  testTimeout: 180_000,
  setupFilesAfterEnv: ['<rootDir>/scripts/jest.setup.ts'],
};
