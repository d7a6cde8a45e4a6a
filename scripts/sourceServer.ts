/** Serves the game's sources to a page of the project's own tools. */
import path from 'node:path';
import { createServer } from 'vite';
import type { PageServer } from './pageServer.ts';
import { ROOT } from './paths.ts';

/** At a free port; the page does not follow changes. */
export async function serveSources(): Promise<PageServer> {
  const server = await createServer({
    root: ROOT,
    configFile: path.join(ROOT, 'vite.config.ts'),
    logLevel: 'error',
    server: { port: 0, hmr: false, watch: null },
  });
  await server.listen();
  return { address: server.resolvedUrls?.local[0] ?? '', close: () => server.close() };
}
