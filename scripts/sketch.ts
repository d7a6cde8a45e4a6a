/** Draws levels without a browser: npm run sketch -- 21870 [+node] [-node] [--quick]. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { CACHE } from './paths.ts';

const SHOTS = path.join(CACHE, 'shots');

const USAGE = `usage: npm run sketch -- <stage…> [+node] [-node] [--quick]
  21870     a stage, with or without its sign
  +node     shows a hidden node at the start, -node hides one
  --quick   only the start; no move is played`;

export async function main(wanted: string[]): Promise<number> {
  const stages = wanted.filter((word) => /^-?\d+$/.test(word)).map(Number);
  if (!stages.length) {
    console.error(USAGE);
    return 2;
  }
  const switches = wanted.filter((word) => /^\+|^-(?!-|\d+$)/.test(word));
  const strange = wanted.filter((word) => !switches.includes(word) && !/^-?\d+$|^--quick$/.test(word));
  if (strange.length) {
    console.error(`nothing is meant by ${strange.join(', ')}\n${USAGE}`);
    return 2;
  }
  const { sketchLevel } = await import('./sketch/sketchLevel.ts');
  await fs.mkdir(SHOTS, { recursive: true });
  let code = 0;
  for (const stage of stages) {
    const { files, faults } = await sketchLevel(stage, {
      switches,
      isQuick: wanted.includes('--quick'),
      folder: SHOTS,
    }).catch((error) => ({ files: [], faults: [error instanceof Error ? error.message : String(error)] }));
    for (const file of files) console.log(file);
    for (const fault of faults) console.error(`${stage}: ${fault}`);
    if (faults.length) code = 1;
  }
  return code;
}
