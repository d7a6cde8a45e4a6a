/** Makes pictures, sounds, fonts and tables: single files while the game runs, everything for a build. */
import path from 'node:path';
import { bakeAll, bakeFile } from '../kit/bake/bake.ts';
import { bakeFonts } from '../kit/fonts/bake.ts';
import { bakeSoundFile, bakeSounds } from '../kit/sound/bake/bake.ts';
import { ASSETS } from './paths.ts';
import { main as writeTables } from './tables.ts';

/** What the parent process asks for, and what it is told. */
export interface Order {
  id: number;
  /** Path below the asset root. */
  file: string;
}
export interface Delivery {
  id: number;
  /** Where the file lies now; missing when nothing makes such a file. */
  made?: string;
  error?: string;
}

/** Brings one file up to date and tells where it lies; nothing for a file that no recipe makes. */
export async function makeFile(file: string): Promise<string | undefined> {
  const [top] = file.split('/');
  if (top === 'audio') return bakeSoundFile(file);
  if (top === 'fonts') await bakeFonts();
  else if (top === 'config') await writeTables();
  else return bakeFile(file);
  return path.join(ASSETS, file);
}

/** Works for the process that started this one, until that ends or lets go. */
export function main(): Promise<void> {
  process.on('message', async ({ id, file }: Order) => {
    const delivery: Delivery = { id };
    try {
      delivery.made = await makeFile(file);
    } catch (error) {
      delivery.error = error instanceof Error ? error.message : String(error);
    }
    process.send?.(delivery);
  });
  return new Promise((resolve) => process.once('disconnect', resolve));
}
