/** Answers what the game asks its server for: assets, made on demand, and the operator's settings. */
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { ROOT } from './paths.ts';
import { pathOf, sendFile } from './sendFile.ts';
import type { Workshop } from './Workshop.ts';

/** Read at each request, so that it can be edited while the game runs. */
const SETTINGS = path.join(ROOT, 'config/remote.json');

/** Answers a request if it is one of the game's, and tells whether it did. */
export async function serveGame(
  request: IncomingMessage,
  response: ServerResponse,
  workshop: Workshop,
): Promise<boolean> {
  const name = pathOf(request);
  if (name === 'common/config/info') await sendFile(request, response, SETTINGS);
  else if (name === 'common/is/v2/is') {
    response.setHeader('content-type', 'application/json');
    response.end('{"data":{"is_enable":0}}');
  } else if (name?.startsWith('assets/')) await sendAsset(request, response, workshop, name.slice('assets/'.length));
  else return false;
  return true;
}

async function sendAsset(request: IncomingMessage, response: ServerResponse, workshop: Workshop, file: string) {
  try {
    const made = await workshop.make(file);
    if (made) await sendFile(request, response, made);
    else response.writeHead(404).end('not found');
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    console.error(`${file} could not be made: ${reason}`);
    response.writeHead(500).end('not made');
  }
}
