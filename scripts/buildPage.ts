/** Builds the page, without its assets. */
import path from 'node:path';
import { build, type Rolldown } from 'vite';
import { ROOT } from './paths.ts';

/** A file of the program. */
export interface BuiltFile {
  /** Name in the folder: 'code/main-….js'. */
  name: string;
  code: string;
  /** Sources in it. */
  modules: string[];
}

/** Writes page and program into a folder, which is emptied first, and tells what the program consists of. */
export async function buildPage(folder: string): Promise<BuiltFile[]> {
  const built = (await build({
    root: ROOT,
    configFile: path.join(ROOT, 'vite.config.ts'),
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true },
  })) as Rolldown.RolldownOutput;
  return built.output.flatMap((file) =>
    file.type === 'chunk' ? [{ name: file.fileName, code: file.code, modules: file.moduleIds }] : [],
  );
}
