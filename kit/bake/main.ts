/** Bakes pictures from the command line: node scripts/run.mjs kit/bake/main.ts [folder…] [--lists] [--sheet]. */
import { bakeAll, bakeFolder, folders, listFolder } from './bake.ts';
import { writeSheet } from './sheet.ts';

/** `--lists` writes sizes and figures only, `--sheet` a picture of everything in a folder, `--alone` uses one core. */
export async function main(args: string[]): Promise<number> {
  const named = args.filter((arg) => !arg.startsWith('--'));
  const options = new Set(args.filter((arg) => arg.startsWith('--')));
  const some = named.length ? named : folders();
  const failed: string[] = [];
  const attempt = async (work: () => Promise<unknown>) => {
    await work().catch((error: unknown) => failed.push(error instanceof Error ? error.message : String(error)));
  };
  const lists = options.has('--lists');
  if (options.has('--alone') || some.length < 3) {
    for (const folder of some) await attempt(() => (lists ? listFolder(folder) : bakeFolder(folder)));
  } else await attempt(() => bakeAll(some, { lists }));
  if (options.has('--sheet')) for (const folder of some) await attempt(() => writeSheet(folder));
  for (const message of failed) console.error(message);
  return failed.length ? 1 : 0;
}
