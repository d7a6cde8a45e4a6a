/** Builds the page, without its assets. */
import path from 'node:path';
import { build } from 'vite';
import { ROOT } from './paths.ts';

/** Writes page and program into a folder, which is emptied first. */
export async function buildPage(folder: string): Promise<void> {
  await build({
    root: ROOT,
    configFile: path.join(ROOT, 'vite.config.ts'),
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true },
  });
}
