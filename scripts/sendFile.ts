/** Sends a file over HTTP as a small web server would: right type, texts compressed, always asked for anew. */
import fs from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.md': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
};
const COMPRESSED = new Set(['.html', '.js', '.css', '.json', '.md', '.svg']);

/** The path below the server's root that an address names; nothing for one that leads elsewhere. */
export function pathOf(request: IncomingMessage): string | undefined {
  try {
    const name = decodeURIComponent((request.url ?? '/').replace(/[?#].*/s, ''));
    const isPlain = name.startsWith('/') && !/[\\\0]/.test(name) && path.posix.normalize(name) === name;
    return isPlain ? name.slice(1) : undefined;
  } catch {
    return undefined;
  }
}

/** Sends the file, or 404 when there is none. */
export async function sendFile(request: IncomingMessage, response: ServerResponse, file: string): Promise<void> {
  const content = await fs.readFile(file).catch(() => undefined);
  if (!content) {
    response.writeHead(404).end('not found');
    return;
  }
  const kind = path.extname(file);
  response.setHeader('content-type', TYPES[kind] ?? 'application/octet-stream');
  response.setHeader('cache-control', 'no-cache');
  const isCompressed = COMPRESSED.has(kind) && /\bgzip\b/.test(String(request.headers['accept-encoding']));
  const body = isCompressed ? await promisify(gzip)(content) : content;
  if (isCompressed) response.setHeader('content-encoding', 'gzip');
  response.setHeader('content-length', body.length);
  response.end(request.method === 'HEAD' ? undefined : body);
}
