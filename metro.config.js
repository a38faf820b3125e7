const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { nameOperator, watchOperator, writeOperator } = require('./operators/readOperator');
const { orExit } = require('./operators/Unbuildable');
const { sharedCache } = require('./scripts/cache');
const { watchCatalogues, writeCatalogues } = require('./src/translations/writeCatalogues');

const config = getDefaultConfig(__dirname);
const operator = orExit(writeOperator)();
const folder = path.join(__dirname, 'operators', nameOperator());
watchOperator();
writeCatalogues();
watchCatalogues();

const [{ constructor: Store }] = config.cacheStores;
config.cacheStores = [new Store({ root: path.join(sharedCache, 'metro') })];

// Metro finds other files for some imports of these, and would bundle and start each one twice.
const storeLibraries = /^(@reduxjs\/toolkit|immer|redux|reselect)(\/|$)/;
const fromStore = {
  isESMImport: true,
  originModulePath: require.resolve('@reduxjs/toolkit/package.json'),
};

// The chosen operator's files. (Constants.expoConfig would not do: on the web Metro's cache keeps
// the configuration of the operator that was built first.)
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@operator') return { type: 'sourceFile', filePath: operator };
  const file = name.replace(/^@operator(?=\/)/, folder);
  const how = storeLibraries.test(name) ? { ...context, ...fromStore } : context;
  return context.resolveRequest(how, file, platform);
};

// A module is loaded when something in it is first used: an app that starts pays for its first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
