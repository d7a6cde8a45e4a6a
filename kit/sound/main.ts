/** Bakes sounds from the command line: node scripts/run.mjs kit/sound/main.ts [folder…] [--lists] [--table]. */
import { bakeAllSounds, bakeSounds, listSounds, soundFolders, soundJobs } from './bake/bake.ts';
import { complaintsAbout, measure } from './bake/measures.ts';
import { isTune, renderSound } from './bake/render.ts';

/** `--lists` writes names and lengths only; `--table` prints how every sound measures and what is wrong with it. */
export async function main(args: string[]): Promise<number> {
  const named = args.filter((arg) => !arg.startsWith('--'));
  const folders = named.length ? named : soundFolders();
  // Turns a failure into a printed message and a 1, so that one bad folder doesn't keep the others
  // from their turn.
  const attempt = async (work: Promise<unknown>) =>
    work.then(
      () => 0,
      (error: unknown) => {
        console.error(error instanceof Error ? error.message : error);
        return 1;
      },
    );
  // Only a run without folders and without either flag bakes everything in one go; all others go
  // folder by folder below.
  if (!args.includes('--lists') && !args.includes('--table') && !named.length) return attempt(bakeAllSounds());
  let failed = 0;
  // Each folder is awaited before the next begins, which keeps the printed tables apart. With both
  // flags given, `--table` wins.
  for (const folder of folders)
    if (args.includes('--table')) failed += await attempt(printTable(folder));
    else failed += await attempt(args.includes('--lists') ? listSounds(folder) : bakeSounds(folder));
  // However many folders failed, the result is 1.
  return failed ? 1 : 0;
}

async function printTable(folder: string): Promise<void> {
  console.log(`${folder}\nname\tclass\tseconds\tloudness\tphone\tpeak\tcentre\tsharp\tattack`);
  for (const { name, recipe } of await soundJobs(folder)) {
    // Only the first array of the rendering is measured, or an empty one if there is none.
    const [samples = new Float32Array()] = await renderSound(recipe, name);
    const found = measure(samples);
    // The class loses its length here: 'bed:3' becomes 'bed'. Tunes have no class and count as
    // 'music'.
    const kind = isTune(recipe) ? 'music' : (recipe[0].split(':')[0] ?? '');
    const numbers = [
      found.seconds.toFixed(2),
      found.loudness.toFixed(1),
      found.phone.toFixed(1),
      found.peak.toFixed(2),
      found.centre.toFixed(0),
      `${(found.sharp * 100).toFixed(0)}%`,
      `${found.attack.toFixed(0)} ms`,
    ];
    // Complaints come last, in a column without a heading.
    console.log([name, kind, ...numbers, complaintsAbout(found, kind).join(', ')].join('\t'));
  }
}
