/** Makes asset files for another process, one by one as they are asked for. */
import fs from 'node:fs';
import path from 'node:path';
import { ASSETS } from './paths.ts';

/** What the other process asks for, and what it is told. */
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

/** Brings one file up to date and tells where it lies; nothing for a file that does not exist. Loads only the tools it needs. */
export async function makeFile(file: string): Promise<string | undefined> {
  const [top] = file.split('/');
  if (top === 'audio') return (await import('../kit/sound/bake/bake.ts')).bakeSoundFile(file);
  if (top === 'config') await (await import('./tables.ts')).main();
  else if (file === 'fonts/fonts.json') await (await import('../kit/fonts/bake.ts')).bakeFonts();
  else if (top !== 'fonts') return (await import('../kit/bake/bake.ts')).bakeFile(file);
  const made = path.join(ASSETS, file);
  return fs.existsSync(made) ? made : undefined;
}

/** Works until the other process ends or lets go. */
export function main(): Promise<void> {
  process.on('message', async ({ id, file }: Order) => {
    const delivery: Delivery = { id };
    try {
      delivery.made = await makeFile(file);
    } catch (error) {
      delivery.error = error instanceof Error ? error.message : String(error);
    }
    if (process.connected) process.send?.(delivery);
  });
  return new Promise((resolve) => process.once('disconnect', resolve));
}
