import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { builtKeys } from './builtKeys';
import { catalogues, type Texts } from './catalogues';
import catalogueTags from './catalogueTags.json';

/** What other languages hold although English doesn't, and why. */
const exceptions = [
  // English spells this value "NighttarifStartTime"; the screen passes it under both names.
  '{{nightTariffStartTime}}',
  // A leftover in the Arabic catalogues, which no screen reads.
  'user:test',
];

const source = path.dirname(__dirname);
const texts = Object.entries(catalogues).map(
  ([tag, catalogue]) => [tag, new Map(listTexts(catalogue))] as const,
);
const english = new Map(texts).get('en')!;

/** Every text by its key, as "session:start.title". */
function listTexts(level: Texts, start = ''): [string, unknown][] {
  return Object.entries(level).flatMap(([name, value]): [string, unknown][] => {
    const isLevel = typeof value === 'object' && value && Object.keys(value).length;
    if (isLevel) return listTexts(value, start ? `${start}${name}.` : `${name}:`);
    return [[start + name, value]];
  });
}

test('every folder of texts belongs to a known language', () => {
  const folders = readdirSync(__dirname, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name);
  expect(catalogueTags).toEqual(expect.arrayContaining(folders));
});

test('every file of texts is indented by two spaces', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const faults = files
    .filter((file) => file.includes(path.sep) && file.endsWith('.json'))
    .filter((file) => {
      const text = readFileSync(path.join(__dirname, file), 'utf8');
      return text !== `${JSON.stringify(JSON.parse(text), null, 2)}\n`;
    });
  expect(faults).toEqual([]);
});

test('no language has a key or placeholder that English lacks', () => {
  const listPlaceholders = (text: unknown) => String(text).match(/{{.*?}}/g) ?? [];

  const faults = texts.flatMap(([tag, own]) =>
    [...own].flatMap(([key, text]) => {
      if (typeof text !== 'string') return `${tag} ${key} is no text`;
      if (!english.has(key) && !exceptions.includes(key)) return `${tag} ${key}`;
      const known = [...listPlaceholders(english.get(key)), ...exceptions];
      return listPlaceholders(text)
        .filter((placeholder) => !known.includes(placeholder))
        .map((placeholder) => `${tag} ${key} ${placeholder}`);
    }),
  );
  expect(faults).toEqual([]);
});

test('no text is worded in English alone', () => {
  const others = new Set(texts.flatMap(([tag, own]) => (tag === 'en' ? [] : [...own.keys()])));
  expect([...english.keys()].filter((key) => !others.has(key))).toEqual([]);
});

test('every key in the code has an English text', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file),
  );
  const keys = files.flatMap((file) =>
    findKeys(readFileSync(path.join(source, file), 'utf8')).map((key) => ({ file, key })),
  );
  expect(keys.filter(({ key }) => !english.has(key) && !builtKeys[key])).toEqual([]);
  const found = new Set(keys.map(({ key }) => key));
  expect(Object.keys(builtKeys).filter((key) => !found.has(key))).toEqual([]);
});

test('every key that the code can put together has an English text', () => {
  const keys = Object.entries(builtKeys).flatMap(([key, parts]) =>
    parts.map((part) => key.replace('*', part)),
  );
  expect(keys.filter((key) => !english.has(key))).toEqual([]);
});

/** The literals that begin with a namespace and a colon, with `*` for what is put in at run time. */
function findKeys(code: string) {
  const namespaces = Object.keys(catalogues.en!).join('|');
  const literals = new RegExp(`(['"\`])((?:${namespaces}):(?:\\$\\{.*?\\}|[\\w.:-])*)\\1`, 'g');
  return [...code.matchAll(literals)].map(([, , literal]) => {
    const [namespace, ...levels] = literal!.replace(/\$\{.*?\}/g, '*').split(':');
    return `${namespace}:${levels.join('.')}`.replace(/[.:_-]$/, '$&*');
  });
}

test.each([
  ["t('common:generic-error:title')", ['common:generic-error.title']],
  ['t(`rfids:register:${step}:title`)', ['rfids:register.*.title']],
  ["t(`session:running.${isFirst ? 'a' : 'b'}`)", ['session:running.*']],
  ["t('profile:label.' + field)", ['profile:label.*']],
  [`{ first: "menu:welcome", second: 'menu:logout' }`, ['menu:welcome', 'menu:logout']],
  ["fetch('https://session:80')", []],
])('the keys in %s', (code, keys) => {
  expect(findKeys(code)).toEqual(keys);
});
