const preset = require('jest-expo/jest-preset');

const { folder, writeOperator } = require('./operators/readOperator');
const { writeCatalogues } = require('./src/translations/writeCatalogues');

writeCatalogues();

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
