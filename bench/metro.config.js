const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const config = require('../metro.config');
const { readOperator } = require('../operators/readOperator');

// The loading animation takes its time on purpose.
const operator = readOperator();
operator.theme.loadingScreenConfig.isAnimated = false;
const file = path.join(__dirname, '..', '.cache', 'bench', 'operator.json');
mkdirSync(path.dirname(file), { recursive: true });
writeFileSync(file, JSON.stringify(operator));

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@operator') return { type: 'sourceFile', filePath: file };
  const isEntry = name === '@/core/start' && process.env.BENCH_APP === 'empty';
  return resolveRequest(context, isEntry ? path.join(__dirname, 'emptyApp') : name, platform);
};

module.exports = config;
