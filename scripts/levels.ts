/**
 * Checks levels: npm run levels -- [stage…] [--json]; a table of them, every fault, and 1 when there is one.
 * With `--weak` it names no faults, but what weakens levels, the weakest first.
 */
import { execFile } from 'node:child_process';
import os from 'node:os';
import path from 'node:path';
import { checkLevel, type LevelReport } from '../src/testing/checks/checkLevel.ts';
import { type LevelFolder, levelFolders } from '../src/testing/levels.ts';
import { type WeakReport, weakLevel } from '../src/testing/weak/weakLevel.ts';
import { KINDS } from '../src/testing/weak/weakness.ts';
import { levelHost } from './levelHost.ts';
import { typeFaults } from './levelTypes.ts';
import { ROOT } from './paths.ts';
import { tableOf } from './table.ts';
import { projectLevels } from './tables.ts';
import { clashes } from './themeTables.ts';

/** A process of its own pays from so many levels on. */
const SHARE = 20;

/** `--json` prints nothing but the rows; numbers of stages, with or without sign, limit them. */
export async function main(args: string[]): Promise<number> {
  const wanted = args.filter((arg) => !arg.startsWith('--'));
  const strange = wanted.filter((word) => !/^-?\d+$/.test(word));
  if (strange.length) {
    console.error(`levels go by their numbers, and not by ${strange.join(', ')}`);
    return 2;
  }
  const numbers = wanted.map((number) => Math.abs(Number(number)));
  const folders = levelFolders.filter(({ id }) => !numbers.length || numbers.includes(Math.abs(id)));
  const unknown = numbers.filter((number) => !folders.some(({ id }) => Math.abs(id) === number));
  for (const number of unknown) console.error(`there is no level ${number}: no folder of that number has a scene.ts`);
  const isAlone = args.includes('--alone');
  const cores = isAlone ? 1 : os.availableParallelism();
  const isJson = args.includes('--json');
  if (args.includes('--weak')) {
    const weak = await weakLevels(folders, cores);
    if (isJson) console.log(JSON.stringify(weak));
    else printWeak(weak);
    return unknown.length ? 1 : 0;
  }
  const [reports, types, claims] = await Promise.all([
    checkLevels(folders, cores),
    isAlone ? new Map<number, string[]>() : typeFaults(folders),
    isAlone ? [] : projectLevels().then(clashes),
  ]);
  for (const { id, missing } of reports) {
    missing.push(...(types.get(Math.abs(id)) ?? []));
    missing.push(...claims.filter((claim) => claim.startsWith(`${id} and `) || claim.includes(` and ${id} both `)));
  }
  if (isJson) console.log(JSON.stringify(reports, null, 2));
  else print(reports);
  // Who works on a few levels is told at once; all of them take their time.
  if (!isJson && folders.length <= SHARE) printWeak(await weakLevels(folders, 1));
  return unknown.length || reports.some(({ missing }) => missing.length) ? 1 : 0;
}

/** Checks levels side by side, at most on so many cores; answers in their order. */
export const checkLevels = (
  folders: readonly LevelFolder[] = levelFolders,
  most = os.availableParallelism(),
): Promise<LevelReport[]> =>
  sideBySide(folders, most, [], (folder) =>
    // Who works on a few levels gets them looked at, too.
    most > 1 ? lookAt(folder) : checkLevel(folder, levelHost(folder)),
  );

const weakLevels = (folders: readonly LevelFolder[], most: number): Promise<WeakReport[]> =>
  sideBySide(folders, most, ['--weak'], (folder) => weakLevel(folder, levelHost(folder)));

/** Many levels are shared out among processes of their own, each called with these words. */
async function sideBySide<Report extends { id: number }>(
  folders: readonly LevelFolder[],
  most: number,
  words: readonly string[],
  check: (folder: LevelFolder) => Promise<Report>,
): Promise<Report[]> {
  const cores = Math.min(most, Math.ceil(folders.length / SHARE));
  if (cores > 1) {
    const shares = Array.from({ length: cores }, (_, core) => folders.filter((_, i) => i % cores === core));
    const reports = (await Promise.all(shares.map((share) => checkApart<Report>(share, words)))).flat();
    return folders.flatMap(({ id }) => reports.filter((report) => report.id === id));
  }
  const reports: Report[] = [];
  for (const folder of folders) reports.push(await check(folder));
  return reports;
}

/** A check that also draws what has to be touched. */
async function lookAt(folder: LevelFolder): Promise<LevelReport> {
  const { Eyes } = await import('./sketch/Eyes.ts');
  const eyes = new Eyes();
  const report = await checkLevel(folder, levelHost(folder), (node) => eyes.look(node));
  report.missing.push(...(await eyes.faults()));
  return report;
}

/** The same in a process of its own. */
function checkApart<Report>(folders: readonly LevelFolder[], words: readonly string[]): Promise<Report[]> {
  const ids = folders.map(({ id }) => String(id));
  const command = ['scripts/run.mjs', 'scripts/levels.ts', ...ids, '--json', '--alone', ...words];
  return new Promise((resolve, reject) => {
    execFile(process.execPath, command, { cwd: path.resolve(ROOT), maxBuffer: 1 << 26 }, (_error, stdout, stderr) => {
      // It ends with 1 when a level has faults: only a missing answer is a failure.
      try {
        resolve(JSON.parse(stdout) as Report[]);
      } catch {
        reject(new Error(stderr.trim() || 'levels were not checked, without a word'));
      }
    });
  });
}

/** No faults, but worth a look. */
function printWeak(reports: readonly WeakReport[]): void {
  const all = reports.flatMap(({ id, weak }) => weak.map((one) => ({ id, ...one })));
  for (const [kind, meaning] of Object.entries(KINDS)) {
    const found = all.filter((one) => one.kind === kind).sort((a, b) => b.size - a.size);
    if (found.length) console.log(`\nworth a look: ${meaning} (${found.length} of ${reports.length} levels)`);
    for (const { id, text } of found) console.log(`${id}: ${text}`);
  }
}

function print(reports: readonly LevelReport[]): void {
  const cells = reports.map(({ id, family, title, opens, solved, seconds, missing }) => [
    String(id),
    family,
    title,
    opens ? 'yes' : 'NO',
    solved ? `in ${seconds} s` : opens ? 'NO' : '-',
    missing.length ? String(missing.length) : '',
  ]);
  console.log(tableOf(['id', 'family', 'title', 'opens', 'solved', 'faults'], cells));
  for (const { id, missing } of reports) for (const fault of missing) console.log(`${id}: ${fault}`);
  console.log(`${reports.length} levels, ${reports.filter(({ missing }) => !missing.length).length} without faults`);
}
