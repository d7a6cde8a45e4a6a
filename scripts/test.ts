/** Everything that has to hold: types, lint, and all tests; the last line counts them. */
import fs from 'node:fs';
import path from 'node:path';
import type { JsonTestResults } from 'vitest/reporters';
import { findBrowser, NO_BROWSER } from './chromium.ts';
import { CACHE } from './paths.ts';
import { runNode } from './runFile.ts';

interface Count {
  passed: number;
  failed: number;
}

/** `npm test -- src/engine` runs only the tests whose path contains these words. */
export async function main(words: string[]): Promise<number> {
  const [types, lint, tests] = await Promise.all([
    check('types', 'node_modules/typescript/bin/tsc', ['-p', '.']),
    check('lint', 'node_modules/@biomejs/biome/bin/biome', ['check', '--error-on-warnings']),
    runTests(words),
  ]);
  const failed = types + lint + tests.failed;
  console.log(`${tests.passed} passed, ${failed} failed`);
  return failed ? 1 : 0;
}

/** 1 for a failed check, else 0. */
async function check(name: string, program: string, args: readonly string[]): Promise<number> {
  const { code, text } = await runNode(program, args);
  console.log(code === 0 ? `${name}: fine` : `${name}: FAILED\n${text.trim()}\n`);
  return code === 0 ? 0 : 1;
}

async function runTests(words: readonly string[]): Promise<Count> {
  const report = path.join(CACHE, `tests-${process.pid}.json`);
  const options = ['run', '--reporter=dot', '--reporter=json', `--outputFile.json=${report}`];
  if (!(await findBrowser())) {
    console.log(`browser tests are left out: ${NO_BROWSER}`);
    options.push('--project=unit');
  }
  const { code } = await runNode('node_modules/vitest/vitest.mjs', [...options, ...words], { isShown: true });
  const count = fs.existsSync(report) ? read(report) : { passed: 0, failed: 0 };
  fs.rmSync(report, { force: true });
  // A runner that ended badly without naming a test has failed as well.
  if (code !== 0 && !count.failed) count.failed = 1;
  return count;
}

function read(report: string): Count {
  const { numPassedTests, numFailedTests, testResults } = JSON.parse(
    fs.readFileSync(report, 'utf8'),
  ) as JsonTestResults;
  const broken = testResults.filter(
    ({ status, assertionResults }) => status === 'failed' && !assertionResults.some((test) => test.status === 'failed'),
  );
  return { passed: numPassedTests, failed: numFailedTests + broken.length };
}
