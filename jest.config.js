const path = require('node:path');

const preset = require('jest-expo/jest-preset');

const { writeOperator } = require('./operators/readOperator');
const { sharedCache } = require('./scripts/cache');
const { writeCatalogues } = require('./src/translations/writeCatalogues');

writeCatalogues();

// Tests know the demo operator, whichever is being built.
process.env.OPERATOR = 'demo';

// West of Greenwich a date that is read as UTC falls on the day before: tests see it.
process.env.TZ = 'America/New_York';

// Packages that Jest gets as ES modules and has to transform.
const modules = [
  '@gorhom',
  '@native-html',
  '@reduxjs',
  'd3-',
  'immer',
  'internmap',
  'kdbush',
  'react-redux',
  'supercluster',
  'stringify-entities',
  'character-entities',
];

const [, babelOptions] = preset.transform['\\.[jt]sx?$'];
const compile = [require.resolve('./scripts/compileForJest'), babelOptions];

module.exports = {
  preset: 'jest-expo',
  // Clones with the same name share what they have compiled.
  id: 'charging-app',
  cacheDirectory: path.join(sharedCache, 'jest'),
  roots: ['<rootDir>/src', '<rootDir>/demo-backend', '<rootDir>/operators'],
  // The journeys run beside them.
  maxWorkers: '50%',
  // A machine that builds everything else meanwhile, from cold caches, takes its time.
  testTimeout: 30_000,
  resolver: 'react-native-reanimated/jest/resolver',
  runtime: '<rootDir>/scripts/runtimeForJest.js',
  setupFiles: ['./jest.setup.js'],
  transform: { '\\.[jt]sx?$': compile, '\\.mjs$': compile },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modules.join('|')}|`),
  ),
  moduleNameMapper: {
    '^@operator$': writeOperator(),
    '^@operator/(.*)$': '<rootDir>/operators/demo/$1',
    '^@/platform/([^/]+)$': [
      '<rootDir>/src/platform/$1/index.web',
      '<rootDir>/src/platform/$1/index',
    ],
  },
};
