const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const name = process.env.OPERATOR ?? 'demo';
const folder = path.join(__dirname, name);

/** Puts the environment's value in the place of each `{"env": NAME, "default"?: text}`. */
function fill(value) {
  if (Array.isArray(value)) return value.map(fill);
  if (value === null || typeof value !== 'object') return value;
  if (typeof value.env !== 'string') {
    return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, fill(part)]));
  }
  const text = process.env[value.env] || value.default;
  if (text === undefined) {
    throw new Error(`The build of operator "${name}" needs the environment variable ${value.env}.`);
  }
  return text;
}

/** The configuration of the operator that OPERATOR names, its secrets filled in. */
function readOperator() {
  return fill(JSON.parse(readFileSync(path.join(folder, 'operator.json'), 'utf8')));
}

/** Writes that configuration to a file that the bundler and Jest can load; gives the file's path. */
function writeOperator() {
  const file = path.join(__dirname, '..', '.cache', 'operators', `${name}.json`);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(readOperator()));
  return file;
}

module.exports = { folder, readOperator, writeOperator };
