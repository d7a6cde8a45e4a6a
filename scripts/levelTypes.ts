/** What the compiler says about some levels: misspelt options first of all. It reads no more than those import. */
import { randomUUID } from 'node:crypto';
import fs from 'node:fs/promises';
import path from 'node:path';
import type { LevelFolder } from '../src/testing/levels.ts';
import { CACHE, ROOT } from './paths.ts';
import { runNode } from './runFile.ts';

/** "src/levels/find/21870/index.ts(6,20): error TS2561: Object literal …" */
const FAULT = /^src\/levels\/\w+\/(\d+)\/(\S+)\((\d+),\d+\): error TS\d+: (.*)$/gm;

/** Faults by the numbers of their levels. */
export async function typeFaults(folders: readonly LevelFolder[]): Promise<ReadonlyMap<number, string[]>> {
  const project = path.join(CACHE, `types-${randomUUID()}.json`);
  const include = folders.map(({ family, id }) => path.join(ROOT, 'src/levels', family, String(Math.abs(id))));
  await fs.writeFile(project, JSON.stringify({ extends: '../tsconfig.json', include }));
  const { text } = await runNode('node_modules/typescript/bin/tsc', ['-p', project, '--pretty', 'false']);
  await fs.rm(project);
  const faults = new Map<number, string[]>();
  for (const [, number, file, line, what] of text.matchAll(FAULT)) {
    const id = Number(number);
    faults.set(id, [...(faults.get(id) ?? []), `${file}, line ${line}: ${what}`]);
  }
  return faults;
}
