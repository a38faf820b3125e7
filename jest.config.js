const preset = require('jest-expo/jest-preset');

const { folder, writeOperator } = require('./operators/readOperator');
const { writeCatalogues } = require('./src/translations/writeCatalogues');

writeCatalogues();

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

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/demo-backend'],
  // A machine that builds everything else meanwhile, from cold caches, takes its time.
  testTimeout: 30_000,
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['./jest.setup.js'],
  transform: { '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${modules.join('|')}|`),
  ),
  moduleNameMapper: {
    '^@operator$': writeOperator(),
    '^@operator/(.*)$': `${folder}/$1`,
    '^@/platform/([^/]+)$': [
      '<rootDir>/src/platform/$1/index.web',
      '<rootDir>/src/platform/$1/index',
    ],
  },
};
