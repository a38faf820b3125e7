/* global __dirname */
const fs = require('node:fs');
const path = require('node:path');

const tags = require('./catalogueTags.json');

const output = path.join(__dirname, '..', '..', '.cache', 'catalogues');
const present = tags.filter((tag) => fs.existsSync(path.join(__dirname, tag)));

/**
 * Joins each language's namespaces into one file and writes the index through which the app reads
 * them. As a module for each namespace, 67 languages would add many seconds to every build.
 */
function writeCatalogues() {
  fs.mkdirSync(output, { recursive: true });
  present.forEach(writeCatalogue);

  const isEnglish = (tag) => tag.split('-')[0] === 'en';
  writeIndex('index.js', present, []);
  writeIndex(
    'index.web.js',
    present.filter(isEnglish),
    present.filter((tag) => !isEnglish(tag)),
  );
}

/** Texts that change while the app is being developed show at once. */
function watchCatalogues() {
  if (process.env.CI) return;
  present.forEach((tag) =>
    fs.watch(path.join(__dirname, tag), { persistent: false }, () => {
      try {
        writeCatalogue(tag);
      } catch {
        // A file is just being replaced; its next event follows.
      }
    }),
  );
}

function writeCatalogue(tag) {
  const folder = path.join(__dirname, tag);
  const files = fs.readdirSync(folder).filter((file) => file.endsWith('.json'));
  const namespaces = files.map((file) => {
    const texts = fs.readFileSync(path.join(folder, file), 'utf8');
    return `"${path.parse(file).name}": ${texts}`;
  });
  write(`${tag}.json`, `{${namespaces.join()}}`);
}

/** Bundled languages are at hand at once; separate ones are files that a browser fetches. */
function writeIndex(file, bundled, separate) {
  const list = (part, load) => part.map((tag) => `"${tag}": () => ${load}("./${tag}.json")`).join();
  write(
    file,
    `module.exports = {
  bundled: {${list(bundled, 'require')}},
  separate: {${list(separate, 'import')}},
};`,
  );
}

/** Several builds can run at once: none may read a half-written file. */
function write(file, text) {
  const target = path.join(output, file);
  if (fs.existsSync(target) && fs.readFileSync(target, 'utf8') === text) return;
  const draft = `${target}.${process.pid}`;
  fs.writeFileSync(draft, text);
  fs.renameSync(draft, target);
}

module.exports = { watchCatalogues, writeCatalogues };
