/** Serves the game on this machine, for playing and for working on it: changes show at once. */
import path from 'node:path';
import { createServer } from 'vite';
import { ROOT } from './paths.ts';

export async function main(): Promise<void> {
  const server = await createServer({ root: ROOT, configFile: path.join(ROOT, 'vite.config.ts'), logLevel: 'warn' });
  await server.listen();
  console.log(`The game is ready: open ${server.resolvedUrls?.local[0]} in a browser. Ctrl+C ends it.`);
  await new Promise(() => {});
}
