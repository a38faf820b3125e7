/*
 * Follows the imports of each source file depth first and ends with exit code 1 if any lead back
 * to a file on the way. It does so twice, as the browser's `.web` files can import others than
 * their namesakes.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

const SOURCES = path.join(__dirname, '..', 'src');
// Imports of types alone are gone before anything runs.
const IMPORT = /^(?:import|export)\s(?!type\s)(?:([^'";]*)\sfrom\s)?\s*'([@.][^']*)'/gm;
/**
 * `{ type A, type B }` matches, `{ type A, b }` doesn't.
 */
const ONLY_TYPES = /^\{(\s*type\s[^,}]+,?)+\s*\}$/;

/** The source file that a name means; `forms` are the endings that a platform looks for first. */
function resolve(importer: string, name: string, forms: string[]) {
  const place = name.startsWith('@/')
    ? path.join(SOURCES, name.slice(2))
    : path.resolve(path.dirname(importer), name);
  // With the forms `.web` and '', `x` is tried as x.web.ts, x.web.tsx, x.ts, x.tsx, then as a
  // folder's index. Packages that begin with @ are found nowhere and so skipped.
  return [place, path.join(place, 'index')]
    .flatMap((base) => forms.flatMap((form) => [`${base}${form}.ts`, `${base}${form}.tsx`]))
    .find((file) => existsSync(file));
}

function findCycles(forms: string[]) {
  const cycles: string[][] = [];
  const finished = new Set<string>();

  function follow(file: string, way: string[]) {
    // On the way a, b, c, an import of b gives b, c, b.
    if (way.includes(file)) cycles.push([...way.slice(way.indexOf(file)), file]);
    if (way.includes(file) || finished.has(file)) return;
    for (const [, names = '', name = ''] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
      const imported = !ONLY_TYPES.test(names) && resolve(file, name, forms);
      if (imported) follow(imported, [...way, file]);
    }
    finished.add(file);
  }

  readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .map((name) => path.join(SOURCES, name))
    .filter((file) => /\.tsx?$/.test(file) && statSync(file).isFile())
    .forEach((file) => follow(file, []));
  return cycles.map((cycle) => cycle.map((file) => path.relative(SOURCES, file)).join('\n  -> '));
}

/**
 * Cycles that both passes word alike are reported once.
 */
const cycles = new Set([...findCycles(['']), ...findCycles(['.web', ''])]);
cycles.forEach((cycle) => console.error(`These import each other:\n     ${cycle}\n`));
if (cycles.size) {
  console.error('Move what both need into a module below them, or let the caller hand it in.');
  process.exit(1);
}
