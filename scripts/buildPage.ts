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
  const chunks = built.output.filter((file) => file.type === 'chunk');
  refuseCircles(new Map(chunks.map((chunk) => [chunk.fileName, chunk.imports])));
  return chunks.map((chunk) => ({ name: chunk.fileName, code: chunk.code, modules: chunk.moduleIds }));
}

/** Files that wait for each other leave the page blank: a class would extend one that isn't there yet. */
function refuseCircles(imports: ReadonlyMap<string, readonly string[]>): void {
  const done = new Set<string>();
  const visit = (file: string, way: readonly string[]): void => {
    if (way.includes(file)) {
      throw new Error(`files of the page wait for each other: ${[...way.slice(way.indexOf(file)), file].join(' → ')}`);
    }
    if (done.has(file)) return;
    for (const next of imports.get(file) ?? []) visit(next, [...way, file]);
    done.add(file);
  };
  for (const file of imports.keys()) visit(file, []);
}

const naming = (edition: string): Plugin => ({
  name: 'edition',
  transformIndexHtml: () => [
    { tag: 'script', children: `globalThis.edition = ${JSON.stringify(edition)};`, injectTo: 'head-prepend' },
  ],
});
