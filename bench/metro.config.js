/**
 * Changes the app's Metro configuration for a measurement: the operator's data comes from a
 * written copy with a still loading screen, and BENCH_APP may put another module in the place of
 * the app's start.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const config = require('../metro.config');
const { readOperator } = require('../operators/readOperator');

// The loading animation takes its time on purpose.
const operator = readOperator();
operator.theme.loadingScreenConfig = { ...operator.theme.loadingScreenConfig, isAnimated: false };
const file = path.join(__dirname, '..', '.cache', 'bench', 'operator.json');
mkdirSync(path.dirname(file), { recursive: true });
writeFileSync(file, JSON.stringify(operator));

// What begins in the place of the app.
const entry = { empty: 'emptyApp', clusters: 'clusters' }[process.env.BENCH_APP];
const { resolveRequest } = config.resolver;
// For "app" there is no entry, so only the operator is exchanged. Other names go on to the
// resolver that was set before.
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@operator') return { type: 'sourceFile', filePath: file };
  if (entry && name === '@/core/start/data') return { type: 'empty' };
  const isReplaced = name === '@/core/start' && entry;
  return resolveRequest(context, isReplaced ? path.join(__dirname, entry) : name, platform);
};

module.exports = config;
