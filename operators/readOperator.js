const { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const name = process.env.OPERATOR || 'demo';
const folder = path.join(__dirname, name);

/** Puts the environment's value in the place of each `{"env": NAME, "default"?: text}`. */
function fill(value, missing) {
  if (value === null || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map((part) => fill(part, missing));
  if (typeof value.env !== 'string') {
    return Object.fromEntries(
      Object.entries(value).map(([key, part]) => [key, fill(part, missing)]),
    );
  }
  const text = process.env[value.env] || value.default;
  if (text === undefined) missing.push(value.env);
  return text;
}

/** Whoever builds needs to know what is missing, not where this file looked for it. */
function stop(message) {
  const error = new Error(message);
  error.stack = message;
  throw error;
}

/** The configuration of the operator that OPERATOR names, its secrets filled in. */
function readOperator() {
  const file = path.join(folder, 'operator.json');
  if (!existsSync(file)) stop(`There is no operators/${name}/operator.json.`);

  const missing = [];
  // Unlike JSON.parse, it says in which file a comma is missing.
  const operator = fill(require(file), missing);
  if (missing.length) {
    stop(`The build of operator "${name}" needs in the environment: ${missing.join(', ')}.`);
  }
  return operator;
}

/** Writes that configuration to a file that the bundler and Jest can load; gives the file's path. */
function writeOperator() {
  const file = path.join(__dirname, '..', '.cache', 'operators', `${name}.json`);
  const text = JSON.stringify(readOperator());
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return file;

  // Bundlers that run side by side must never read half a file.
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(`${file}.${process.pid}`, text);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

module.exports = { folder, readOperator, writeOperator };
