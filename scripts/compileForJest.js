const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');

const { createTransformer } = require('babel-jest').default;

const settings = readFileSync(path.join(__dirname, '..', 'babel.config.js'));

/**
 * Compiles as Jest does, but under keys without the clone's folder, so that clones share the results.
 * Packages are part of the cache's folder.
 */
module.exports = {
  createTransformer: (options) => ({
    ...createTransformer(options),
    getCacheKeyAsync: undefined,
    getCacheKey: (source, file, { config, instrument, supportsStaticESM }) =>
      createHash('sha1')
        .update(settings)
        .update(
          JSON.stringify([path.relative(config.rootDir, file), instrument, supportsStaticESM]),
        )
        .update(source)
        .digest('hex'),
  }),
};
