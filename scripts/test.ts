import { spawn } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

interface Count {
  passed: number;
  failed: number;
}

interface Result extends Count {
  script: string;
  log: string;
}

interface Step {
  script: string;
  /** Makes the script's runner write its report to a file. */
  report?: (file: string) => { words: string[]; env?: Record<string, string> };
  count?: (report: any) => Count;
}

const journeys: Step = {
  script: 'journeys',
  report: (file) => ({
    // All cores but one. By itself Playwright takes half of them, which makes all of this a half longer.
    words: ['--reporter=list,json', '--workers=90%'],
    env: { PLAYWRIGHT_JSON_OUTPUT_FILE: file },
  }),
  count: ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
};

const unit: Step = {
  script: 'unit',
  report: (file) => ({ words: ['--json', `--outputFile=${file}`] }),
  count: ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
    passed: numPassedTests,
    failed: numFailedTests + numRuntimeErrorTestSuites,
  }),
};

/** The journeys take as long as all other steps together. More at once would only slow each other down. */
const lanes: Step[][] = [
  [journeys],
  [{ script: 'types' }, { script: 'lint' }, { script: 'native' }, unit, { script: 'bundles' }],
];

const environment = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs a step's script; gives its log and the number of its tests, or one for a step without tests. */
async function run({ script, report, count }: Step, folder: string): Promise<Result> {
  const file = path.join(folder, `${script}.json`);
  const { words = [], env } = report?.(file) ?? {};
  const log: Buffer[] = [];
  const start = Date.now();

  const child = spawn('npm', ['run', '--silent', script, '--', ...words], {
    env: { ...environment, ...env },
    shell: process.platform === 'win32',
  });
  child.stdout.on('data', (text) => log.push(text));
  child.stderr.on('data', (text) => log.push(text));
  const isGood = await new Promise((resolve) => child.on('close', (code) => resolve(code === 0)));

  const tests = count && existsSync(file) && count(JSON.parse(readFileSync(file, 'utf8')));
  const result = tests || { passed: isGood ? 1 : 0, failed: 0 };
  // A runner can also fail before or after its tests.
  if (!isGood && !result.failed) result.failed = 1;

  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(
    [result.failed ? 'FAILED' : 'ok', script, `${seconds} s`, tests ? inWords(result) : ''].join(
      '\t',
    ),
  );
  return { ...result, script, log: Buffer.concat(log).toString() };
}

const inWords = ({ passed, failed }: Count) => `${passed} passed, ${failed} failed`;

async function main() {
  const folder = mkdtempSync(path.join(tmpdir(), 'test-'));
  const results: Result[] = [];
  await Promise.all(
    lanes.map(async (steps) => {
      for (const step of steps) results.push(await run(step, folder));
    }),
  );
  rmSync(folder, { recursive: true });

  const failures = results.filter(({ failed }) => failed);
  failures.forEach(({ script, log }) => console.log(`\n== ${script}\n${log}`));
  const sum = (key: keyof Count) => results.reduce((total, result) => total + result[key], 0);
  console.log(`\n${inWords({ passed: sum('passed'), failed: sum('failed') })}`);
  process.exitCode = failures.length ? 1 : 0;
}

void main();
