/** Writes the theme list and the tables of the themes' levels from what lies in the levels' folders. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { type LevelRow, type LevelTexts, stageOf } from '../src/common/contract.ts';
import { ASSETS } from './paths.ts';
import { clashes, type LevelSource, themeTables } from './themeTables.ts';

/**
 * Vite turns these patterns into maps from path to a function that loads the module, so nothing is
 * loaded before that function is called.
 */
const rows = import.meta.glob<{ default: LevelRow }>('../src/levels/*/*/row.ts');
const texts = import.meta.glob<{ default: LevelTexts }>('../src/levels/*/*/texts.ts');

/** All levels of the project. */
export async function projectLevels(): Promise<LevelSource[]> {
  // The path holds the rest: the folder of row.ts gives the stage ID, the folder above it the
  // family. A level without texts.ts yields an empty list, which flat() drops.
  const levels = Object.entries(rows).map(async ([file, row]): Promise<LevelSource[]> => {
    const folder = path.posix.dirname(file);
    const own = await texts[`${folder}/texts.ts`]?.();
    const stageID = stageOf(path.posix.basename(folder));
    const family = path.posix.basename(path.posix.dirname(folder));
    return own ? [{ stageID, family, row: (await row()).default, texts: own.default }] : [];
  });
  return (await Promise.all(levels)).flat();
}

/**
 * The tables are written even if levels clash; clashes only go to the error output and turn the
 * result into 1.
 */
export async function main(): Promise<number> {
  const levels = await projectLevels();
  const folder = path.join(ASSETS, 'config');
  await fs.mkdir(folder, { recursive: true });
  for (const [name, content] of Object.entries(themeTables(levels))) {
    await fs.writeFile(path.join(folder, `${name}.json`), JSON.stringify(content));
  }
  const found = clashes(levels);
  for (const clash of found) console.error(`levels ${clash}`);
  return found.length ? 1 : 0;
}
