/** Checks levels: npm run levels -- [stage…] [--json]; a table of them, every fault, and 1 when there is one. */
import { checkLevel, type LevelReport } from '../src/testing/checks/checkLevel.ts';
import { levelFolders } from '../src/testing/levels.ts';
import { levelHost } from './levelHost.ts';
import { tableOf } from './table.ts';

/** `--json` prints nothing but the rows; numbers of stages, with or without sign, limit them. */
export async function main(args: string[]): Promise<number> {
  const numbers = args.filter((arg) => /^-?\d+$/.test(arg)).map((arg) => Math.abs(Number(arg)));
  const folders = levelFolders.filter(({ id }) => !numbers.length || numbers.includes(Math.abs(id)));
  const unknown = numbers.filter((number) => !folders.some(({ id }) => Math.abs(id) === number));
  for (const number of unknown) console.error(`there is no level ${number}`);
  const reports: LevelReport[] = [];
  for (const folder of folders) reports.push(await checkLevel(folder, await levelHost(folder)));
  if (args.includes('--json')) console.log(JSON.stringify(reports, null, 2));
  else print(reports);
  return unknown.length || reports.some(({ missing }) => missing.length) ? 1 : 0;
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
