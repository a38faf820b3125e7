const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { folder, writeOperator } = require('./operators/readOperator');
const { sharedCache } = require('./scripts/cache');
const { watchCatalogues, writeCatalogues } = require('./src/translations/writeCatalogues');

const config = getDefaultConfig(__dirname);
const operator = writeOperator();
writeCatalogues();
watchCatalogues();

const [{ constructor: Store }] = config.cacheStores;
config.cacheStores = [new Store({ root: path.join(sharedCache, 'metro') })];

// The chosen operator's files. (Constants.expoConfig would not do: on the web Metro's cache keeps
// the configuration of the operator that was built first.)
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@operator') return { type: 'sourceFile', filePath: operator };
  const file = name.replace(/^@operator(?=\/)/, folder);
  return context.resolveRequest(context, file, platform);
};

// A module is loaded when something in it is first used: an app that starts pays for its first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
