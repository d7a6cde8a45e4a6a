/** Builds the page, without its assets. */
import path from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';
import { ROOT } from './paths.ts';

/** A file of the program. */
export interface BuiltFile {
  /** Name in the folder: 'code/main-….js'. */
  name: string;
  code: string;
  /** Sources in it. */
  modules: string[];
}

/**
 * Writes page and program into a folder, which is emptied first, and tells what the program consists of. A page that is
 * built for one host says so before anything else runs.
 */
export async function buildPage(folder: string, edition?: string): Promise<BuiltFile[]> {
  const built = (await build({
    root: ROOT,
    configFile: path.join(ROOT, 'vite.config.ts'),
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true },
    plugins: edition ? [naming(edition)] : [],
  })) as Rolldown.RolldownOutput;
  return built.output.flatMap((file) =>
    file.type === 'chunk' ? [{ name: file.fileName, code: file.code, modules: file.moduleIds }] : [],
  );
}

const naming = (edition: string): Plugin => ({
  name: 'edition',
  transformIndexHtml: () => [
    { tag: 'script', children: `globalThis.edition = ${JSON.stringify(edition)};`, injectTo: 'head-prepend' },
  ],
});
