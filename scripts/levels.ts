/** A table of all levels: whether each opens, is solved by its own solution, and what it lacks. */
import { checkLevels } from '../src/testing/levels.ts';
import { makeLists } from './prepareLists.ts';
import { tableOf } from './table.ts';

/** `--json` prints nothing but the rows; numbers of stages limit them. */
export async function main(args: string[]): Promise<number> {
  const complaints = await makeLists();
  if (complaints) console.error(complaints);
  const rows = await checkLevels(args.filter((arg) => /^-?\d+$/.test(arg)).map(Number));
  if (args.includes('--json')) {
    console.log(JSON.stringify(rows, null, 2));
    return 0;
  }
  const cells = rows.map(({ id, family, title, opens, solved, seconds, missing }) => [
    String(id),
    family,
    title,
    opens ? 'yes' : 'NO',
    solved ? `in ${seconds} s` : 'NO',
    missing.length ? `${missing.length}: ${missing[0]}` : '',
  ]);
  console.log(tableOf(['id', 'family', 'title', 'opens', 'solved', 'missing'], cells));
  console.log(`${rows.length} levels, ${rows.filter(({ solved }) => solved).length} solved`);
  return 0;
}
