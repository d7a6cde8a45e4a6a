/** Writes the theme list and the tables of the themes' levels from what lies in the levels' folders. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { type LevelRow, type LevelTexts, stageOf } from '../src/common/contract.ts';
import { ASSETS } from './paths.ts';
import { clashes, type LevelSource, themeTables } from './themeTables.ts';

/** All levels of the project, read when this module is loaded. */
export function projectLevels(): LevelSource[] {
  const rows = import.meta.glob<LevelRow>('../src/levels/*/*/row.ts', { eager: true, import: 'default' });
  const texts = import.meta.glob<LevelTexts>('../src/levels/*/*/texts.ts', { eager: true, import: 'default' });
  const tips = import.meta.glob('../src/levels/*/*/tip.ts');
  return Object.entries(rows).flatMap(([file, row]) => {
    const folder = path.posix.dirname(file);
    const own = texts[`${folder}/texts.ts`];
    const hasPictureTip = `${folder}/tip.ts` in tips;
    const family = path.posix.basename(path.posix.dirname(folder));
    return own ? [{ stageID: stageOf(path.posix.basename(folder)), family, row, texts: own, hasPictureTip }] : [];
  });
}

export async function main(): Promise<number> {
  const levels = projectLevels();
  const folder = path.join(ASSETS, 'config');
  await fs.mkdir(folder, { recursive: true });
  for (const [name, content] of Object.entries(themeTables(levels))) {
    await fs.writeFile(path.join(folder, `${name}.json`), JSON.stringify(content));
  }
  const found = clashes(levels);
  for (const clash of found) console.error(`levels ${clash}`);
  return found.length ? 1 : 0;
}
