/** A phone's network in front of a server: every answer waits, and all of them share a narrow line. */
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

/** Milliseconds until an answer begins, and bytes a second. */
const LATENCY = 120;
const RATE = 250_000;
const PIECE = 4096;

export async function slowServer(address: string): Promise<{ address: string; close(): void }> {
  let free = 0;
  const server = http.createServer(async (request, response) => {
    const answer = await fetch(new URL(request.url ?? '/', address));
    const body = Buffer.from(await answer.arrayBuffer());
    await pause(LATENCY);
    response.writeHead(answer.status, {
      'content-type': answer.headers.get('content-type') ?? '',
      'content-length': body.length,
    });
    for (let at = 0; at < body.length; at += PIECE) {
      free = Math.max(free, Date.now()) + (PIECE / RATE) * 1000;
      await pause(free - Date.now());
      response.write(body.subarray(at, at + PIECE));
    }
    response.end();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
