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

const WEIGHTS = ['Regular', 'Medium', 'Semibold', 'Bold', 'Extrabold'];

/** The fonts of a theme that must lie in the operator's folder: the app itself comes with Inter only. */
function findFonts({ fontFamily, ...styles } = {}) {
  const family = fontFamily || 'Inter';
  const ofStyles = Object.keys(styles).filter((key) => key.endsWith('FontFamily'));
  const fonts = [
    ...WEIGHTS.map((weight) => `${family}-${weight}`),
    ...ofStyles.map((key) => styles[key]),
  ].filter((font) => family !== 'Inter' || !font.startsWith('Inter-'));

  const missing = fonts
    .map((font) => `fonts/${font}.ttf`)
    .filter((file) => !existsSync(path.join(folder, file)));
  if (missing.length)
    stop(`The theme of operator "${name}" lacks in its folder: ${missing.join(', ')}.`);
  return fonts;
}

/** Without these a build would succeed and show no map, or couldn't be signed. */
const NEEDED = ['androidMapsKey', 'iosMapsKey', 'appleTeamId'];

function checkNative(native = {}) {
  const missing = NEEDED.filter((key) => !native[key]).map((key) => `native.${key}`);
  if (missing.length) stop(`The operator.json of "${name}" lacks: ${missing.join(', ')}.`);
}

/** What drivers send and get is encrypted, unless it stays on the developer's machine. */
function checkAddresses(operator) {
  const { schema, host } = operator.backend;
  const text = JSON.stringify([`${schema}://${host.private}`, operator]);
  const open = text.match(/(?<=")http:\/\/(?!localhost[:/"])[^"]*/gi);
  if (open) stop(`The operator.json of "${name}" needs https instead of: ${open.join(', ')}.`);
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
  checkNative(operator.native);
  checkAddresses(operator);
  findFonts(operator.theme.fonts);
  return operator;
}

/** Writes that configuration, with the fonts, to a module for the bundler and Jest; gives its path. */
function writeOperator() {
  const file = path.join(__dirname, '..', '.cache', 'operators', `${name}.js`);
  const operator = readOperator();
  const fonts = findFonts(operator.theme.fonts).map(
    (font) => `'${font}': require('../../operators/${name}/fonts/${font}.ttf')`,
  );
  const text = `module.exports = { ...${JSON.stringify(operator)}, fontFiles: { ${fonts} } };`;
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return file;

  // Bundlers that run side by side must never read half a file.
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(`${file}.${process.pid}`, text);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

module.exports = { folder, readOperator, writeOperator };
