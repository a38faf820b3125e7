const {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  watch,
  writeFileSync,
} = require('node:fs');
const path = require('node:path');

const { checkOperator } = require('./checkOperator');
const { chooseOperator } = require('./chooseOperator');
const { forApp } = require('./description');
const { findMeant } = require('./findMeant');
const { findPictureFault } = require('./findPictureFault');
const { parseSettings } = require('./parseSettings');
const { Unbuildable } = require('./Unbuildable');

const WEIGHTS = ['Regular', 'Medium', 'Semibold', 'Bold', 'Extrabold'];
const PICTURES = ['Logo.tsx', 'icon.png', 'splash.png', 'onboarding.jpg'];

const hasSettings = (name) => existsSync(path.join(__dirname, name, 'operator.json'));

/** The name of the chosen operator's folder. */
function nameOperator() {
  const name = chooseOperator();
  if (hasSettings(name)) return name;
  const meant = findMeant(name, readdirSync(__dirname).filter(hasSettings));
  const hint = meant ? `Did you mean OPERATOR=${meant}?` : 'Copy operators/demo to begin one.';
  throw new Unbuildable(`There is no operators/${name}/operator.json. ${hint}`);
}

/** Anew each time: they change while the app is being developed. */
function readSettings(name) {
  const content = readFileSync(path.join(__dirname, name, 'operator.json'));
  return parseSettings(content, `operators/${name}/operator.json`);
}

/** The fonts of a theme that must lie in the operator's folder: the app itself comes with Inter only. */
function listFonts({ fontFamily = 'Inter', ...styles } = {}) {
  const ofStyles = Object.keys(styles).filter((key) => key.endsWith('FontFamily'));
  const fonts = [
    ...WEIGHTS.map((weight) => `${fontFamily}-${weight}`),
    ...ofStyles.map((key) => styles[key]),
  ];
  return [...new Set(fonts)].filter((font) => fontFamily !== 'Inter' || !font.startsWith('Inter-'));
}

function checkFile(name, file, isForDrivers) {
  const read = (operator) => readFileSync(path.join(__dirname, operator, file));
  if (!existsSync(path.join(__dirname, name, file))) return 'is missing.';
  if (!PICTURES.includes(file)) return undefined;
  return findPictureFault(file, read(name), isForDrivers ? read('demo') : undefined);
}

/**
 * The chosen operator's configuration, its secrets filled in. One that can't be built stops here, with all that is
 * wrong with it. The purpose is that of `checkOperator`: without one, the app is for drivers' phones.
 */
function readOperator(purpose = process.env.BUILD_FOR) {
  const name = nameOperator();
  const demo = name === 'demo' || purpose === 'browser' ? undefined : readSettings('demo');
  const { operator, faults } = checkOperator(readSettings(name), { demo, purpose });

  const files = [
    ...PICTURES,
    ...listFonts(operator.theme?.fonts).map((font) => `fonts/${font}.ttf`),
  ];
  const ofFiles = files
    .map((file) => [file, checkFile(name, file, demo && !purpose)])
    .filter(([, fault]) => fault)
    .map(([file, fault]) => `operators/${name}/${file} ${fault}`);
  const lines = [...faults, ...ofFiles];
  if (lines.length) {
    const title = `operators/${name}/operator.json can't be built:`;
    throw new Unbuildable([title, ...lines].join('\n- '));
  }
  return { ...operator, native: operator.native ?? {} };
}

/** Writes what the app needs of it, with the fonts, to a module for the bundler and Jest; gives its path. */
function writeOperator() {
  const name = nameOperator();
  const operator = readOperator();
  const settings = Object.fromEntries(
    Object.keys(forApp.fields).map((key) => [key, operator[key]]),
  );
  const fonts = listFonts(operator.theme.fonts).map(
    (font) => `'${font}': require('../../operators/${name}/fonts/${font}.ttf')`,
  );
  const text = `module.exports = { ...${JSON.stringify(settings)}, fontFiles: { ${fonts} } };`;

  // One for each purpose: no app for drivers gets what stands in for secrets elsewhere.
  const file = path.join(
    __dirname,
    '../.cache/operators',
    `${[name, process.env.BUILD_FOR].filter(Boolean).join('-')}.js`,
  );
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return file;

  // Bundlers that run side by side must never read half a file.
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(`${file}.${process.pid}`, text);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

/** A setting that changes while the app is being developed shows at once. */
function watchOperator() {
  if (process.env.CI) return;
  const take = () => {
    try {
      writeOperator();
    } catch ({ message }) {
      console.error(message);
    }
  };
  let taking;
  watch(path.join(__dirname, nameOperator()), { persistent: false }, (_, file) => {
    if (file !== 'operator.json') return;
    // Editors empty a file before they write it.
    clearTimeout(taking);
    taking = setTimeout(take, 50);
  });
}

module.exports = { nameOperator, readOperator, watchOperator, writeOperator };
