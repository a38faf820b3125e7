import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/**
 * Gives what the entry imports before its last import a script of its own. A browser runs that while
 * it still reads the rest, so that the backend is asked before the first picture can be drawn. Each
 * is two scripts, since browsers read two at once.
 */
export function splitFirstScript(folder: string) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, address = ''] = /<script src="([^"]+\/index-[^"]+)" defer><\/script>/.exec(html)!;
  const script = path.join(folder, address);

  // A line for each module, and at the end one for each that is run.
  const lines = readFileSync(script, 'utf8').split(/\n(?=__[dr]\()/);
  const modules = new Map(lines.filter((line) => line.startsWith('__d(')).map(readModule));
  const run = lines.flatMap((line) => /^__r\((\d+)\)/.exec(line)?.[1] ?? []);
  const entry = run.pop()!;
  run.push(...modules.get(entry)!.needs.slice(0, -1));

  const early = new Set(run);
  // The set grows on the way.
  for (const id of early) modules.get(id)?.needs.forEach((needed) => early.add(needed));
  const linesOf = (isEarly: boolean) =>
    [...modules].filter(([id]) => early.has(id) === isEarly).map(([, { line }]) => line);
  const toScript = (definitions: string[], ids: string[]) =>
    [...definitions, ...ids.map((id) => `__r(${id});`)].join('\n');

  const parts = [toScript(linesOf(true), run), toScript(linesOf(false), [entry])].flatMap(halve);
  const tags = parts.map((part, index) => {
    const name = address.replace('.js', `-${index + 1}.js`);
    writeFileSync(path.join(folder, name), part);
    return tag.replace(address, name);
  });
  rmSync(script);
  writeFileSync(page, html.replace(tag, tags.join('')));
}

function halve(script: string) {
  const middle = script.indexOf('\n__d(', script.length / 2);
  return [script.slice(0, middle), script.slice(middle)];
}

/** A module ends with its number and those that it needs. */
function readModule(line: string): [string, { line: string; needs: string[] }] {
  const [, id = '', needs = ''] = /\},(\d+),(\[[\d,]*\]|\{"0":.*\})\);$/.exec(line)!;
  const { paths: _, ...ids } = JSON.parse(needs) as Record<string, unknown>;
  return [id, { line, needs: Object.values(ids).map(String) }];
}
