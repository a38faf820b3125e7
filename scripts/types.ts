import { copyFileSync, existsSync, mkdirSync, renameSync } from 'node:fs';
import path from 'node:path';

import ts from 'typescript';

import { sharedCache } from './cache';

const ROOT = path.join(__dirname, '..');
const PROJECTS = ['tsconfig.json', 'tsconfig.web.json'];

const texts: ts.FormatDiagnosticsHost = {
  getCanonicalFileName: (name) => name,
  getCurrentDirectory: () => ROOT,
  getNewLine: () => '\n',
};

/** Clones that run side by side must never read half a file. */
function copy(from: string, to: string) {
  mkdirSync(path.dirname(to), { recursive: true });
  copyFileSync(from, `${to}.${process.pid}`);
  renameSync(`${to}.${process.pid}`, to);
}

/** Both projects see the same files, and reading them takes longer than checking what has changed. */
const files = new Map<string, ts.SourceFile | undefined>();

function check(project: string) {
  const { options, fileNames, errors } = ts.getParsedCommandLineOfConfigFile(
    path.join(ROOT, project),
    {},
    {
      ...ts.sys,
      onUnRecoverableConfigFileDiagnostic(fault) {
        throw new Error(ts.formatDiagnostic(fault, texts));
      },
    },
  )!;
  const host = ts.createIncrementalCompilerHost(options);
  const read = host.getSourceFile;
  host.getSourceFile = (name, ...how) => {
    if (!files.has(name)) files.set(name, read(name, ...how));
    return files.get(name);
  };

  // In a new clone the compiler goes on from where the last one on this machine has got to.
  const kept = options.tsBuildInfoFile!;
  const shared = path.join(sharedCache, path.basename(kept));
  if (!existsSync(kept) && existsSync(shared)) copy(shared, kept);
  const program = ts.createIncrementalProgram({ rootNames: fileNames, options, host });
  const faults = [
    ...errors,
    ...program.getOptionsDiagnostics(),
    ...program.getGlobalDiagnostics(),
    ...program.getSyntacticDiagnostics(),
    ...program.getSemanticDiagnostics(),
  ];
  program.emit();
  copy(kept, shared);
  return faults;
}

const faults = ts.sortAndDeduplicateDiagnostics(PROJECTS.flatMap(check));
if (faults.length) {
  console.error(ts.formatDiagnosticsWithColorAndContext(faults, texts));
  process.exit(1);
}
