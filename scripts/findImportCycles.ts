import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const SOURCES = path.join(__dirname, '..', 'src');
// Imports of types alone are gone before anything runs.
const IMPORT = /^(?:import|export)\s(?!type\s)(?:([^'";]*)\sfrom\s)?\s*'([@.][^']*)'/gm;
const ONLY_TYPES = /^\{(\s*type\s[^,}]+,?)+\s*\}$/;

/** What each file imports, without the ending of its name. */
function readImports() {
  const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => path.join(SOURCES, name));
  const listImports = (file: string) =>
    [...readFileSync(file, 'utf8').matchAll(IMPORT)]
      .filter(([, names = '']) => !ONLY_TYPES.test(names))
      .map(([, , name = '']) =>
        name.startsWith('@/')
          ? path.join(SOURCES, name.slice(2))
          : path.resolve(path.dirname(file), name),
      );
  return new Map(files.map((file) => [file, listImports(file)]));
}

/** `forms` are the endings that a platform looks for first. */
function findCycles(imports: Map<string, string[]>, forms: string[]) {
  const cycles: string[][] = [];
  const finished = new Set<string>();
  const resolve = (place: string) =>
    [place, path.join(place, 'index')]
      .flatMap((base) => forms.flatMap((form) => [`${base}${form}.ts`, `${base}${form}.tsx`]))
      .find((file) => imports.has(file));

  function follow(file: string, way: string[]) {
    if (way.includes(file)) cycles.push([...way.slice(way.indexOf(file)), file]);
    if (way.includes(file) || finished.has(file)) return;
    for (const place of imports.get(file)!) {
      const imported = resolve(place);
      if (imported) follow(imported, [...way, file]);
    }
    finished.add(file);
  }

  [...imports.keys()].forEach((file) => follow(file, []));
  return cycles.map((cycle) => cycle.map((file) => path.relative(SOURCES, file)).join('\n  -> '));
}

/** The circles in which modules of `src` import each other, as phones and as the browser see them. */
export function findImportCycles() {
  const imports = readImports();
  return [...new Set([...findCycles(imports, ['']), ...findCycles(imports, ['.web', ''])])];
}
