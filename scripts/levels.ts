/** Checks levels: npm run levels -- [stage…] [--json]; a table of them, every fault, and 1 when there is one. */
import { execFile } from 'node:child_process';
import os from 'node:os';
import path from 'node:path';
import { checkLevel, type LevelReport } from '../src/testing/checks/checkLevel.ts';
import { type LevelFolder, levelFolders } from '../src/testing/levels.ts';
import { levelHost } from './levelHost.ts';
import { ROOT } from './paths.ts';
import { tableOf } from './table.ts';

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
  const reports = await checkLevels(folders, args.includes('--alone') ? 1 : os.availableParallelism());
  if (args.includes('--json')) console.log(JSON.stringify(reports, null, 2));
  else print(reports);
  return unknown.length || reports.some(({ missing }) => missing.length) ? 1 : 0;
}

/** Checks levels side by side, at most on so many cores; answers in their order. */
export async function checkLevels(
  folders: readonly LevelFolder[] = levelFolders,
  most = os.availableParallelism(),
): Promise<LevelReport[]> {
  const cores = Math.min(most, Math.ceil(folders.length / SHARE));
  if (cores > 1) {
    const shares = Array.from({ length: cores }, (_, core) => folders.filter((_, i) => i % cores === core));
    const reports = (await Promise.all(shares.map(checkApart))).flat();
    return folders.flatMap(({ id }) => reports.filter((report) => report.id === id));
  }
  const reports: LevelReport[] = [];
  // Who works on a few levels gets them looked at, too.
  for (const folder of folders) reports.push(await (most > 1 ? lookAt(folder) : checkLevel(folder, levelHost(folder))));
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
function checkApart(folders: readonly LevelFolder[]): Promise<LevelReport[]> {
  const command = ['scripts/run.mjs', 'scripts/levels.ts', ...folders.map(({ id }) => String(id)), '--json', '--alone'];
  return new Promise((resolve, reject) => {
    execFile(process.execPath, command, { cwd: path.resolve(ROOT), maxBuffer: 1 << 26 }, (_error, stdout, stderr) => {
      // It ends with 1 when a level has faults: only a missing answer is a failure.
      try {
        resolve(JSON.parse(stdout) as LevelReport[]);
      } catch {
        reject(new Error(stderr.trim() || 'levels were not checked, without a word'));
      }
    });
  });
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
