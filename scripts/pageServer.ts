/** Serves a built page on this machine: for tests, pictures and measurements. */
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { serveGame } from './gameServer.ts';
import { DIST } from './paths.ts';
import { pathOf, sendFile } from './sendFile.ts';
import { Workshop } from './Workshop.ts';

export interface PageServer {
  /** With a slash at its end. */
  address: string;
  close(): Promise<void>;
}

/** Serves a folder at a free port, or at the one given. Assets are made on demand unless the folder has its own. */
export async function servePage(folder: string, { port = 0, hasAssets = false } = {}): Promise<PageServer> {
  const workshop = new Workshop();
  const server = http.createServer(async (request, response) => {
    const name = pathOf(request);
    const isOwn = hasAssets && name?.startsWith('assets/');
    if (name === undefined) response.writeHead(400).end();
    else if (isOwn || !(await serveGame(request, response, workshop)))
      await sendFile(request, response, path.join(folder, name || 'index.html'));
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    close: async () => {
      workshop.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

/** Serves what `npm run build` made: node scripts/run.mjs scripts/pageServer.ts [port]. */
export async function main([port = '4173']: string[]): Promise<void> {
  const { address } = await servePage(DIST, { port: Number(port), hasAssets: true });
  console.log(`The built game is at ${address}`);
  await new Promise(() => {});
}
