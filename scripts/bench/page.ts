/** What a new player has to load and to wait for until the built page takes a tap. */
import fs from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser } from 'playwright-core';
import { type BuiltFile, buildPage } from '../buildPage.ts';
import { PHONE } from '../chromium.ts';
import { servePage } from '../pageServer.ts';
import { CACHE, ROOT } from '../paths.ts';
import type { Measure } from './measure.ts';

const KB = 1024;
/** A player cannot use the game before this screen; until it exists, the end of loading counts. */
const FIRST_SCREEN = 'StageSelect';
/** Comes only because the page is opened for measuring. */
const OWN_TOOL = /\/Driver-[^/]*\.js$/;

export async function measurePage(browser: Browser): Promise<Measure[]> {
  const folder = path.join(CACHE, `page-${process.pid}`);
  const files = await buildPage(folder);
  const server = await servePage(folder);
  try {
    // The first visit has everything made; the second one measures.
    for (const locale of ['zh-CN', 'en-US']) await visit(browser, server.address, locale);
    const { requests, seconds } = await visit(browser, server.address, 'zh-CN');
    const abroad = await visit(browser, server.address, 'en-US');
    const scripts = requests.filter(({ url }) => url.endsWith('.js'));
    const sum = (of: typeof requests) => of.reduce((total, { bytes }) => total + bytes, 0) / KB;
    const loaded = new Set(scripts.map(({ url }) => path.basename(url)));
    const early = files.filter((file) => has(file, '/node_modules/planck/') && loaded.has(path.basename(file.name)));
    return [
      { what: 'all that is loaded until the first screen', value: sum(requests), limit: 700, unit: 'KB' },
      { what: 'the same for players of other languages', value: sum(abroad.requests), limit: 700, unit: 'KB' },
      { what: 'requests until then', value: requests.length, limit: 20 },
      { what: 'program loaded until then', value: sum(scripts), limit: 260, unit: 'KB' },
      { what: 'physics among it', value: early.length, limit: 0 },
      { what: 'largest module of a level', value: largestLevel(files), limit: 12, unit: 'KB' },
      { what: 'time until the first screen takes a tap', value: seconds, unit: 's' },
    ];
  } finally {
    await server.close();
    fs.rmSync(folder, { recursive: true, force: true });
  }
}

const has = ({ modules }: BuiltFile, part: string) => modules.some((module) => module.includes(part));

function largestLevel(files: readonly BuiltFile[]): number {
  const levels = files.filter((file) => has(file, '/src/levels/') && !has(file, '/src/main.ts'));
  return Math.max(0, ...levels.map(({ code }) => gzipSync(code).length / KB));
}

interface Visit {
  requests: { url: string; bytes: number }[];
  seconds: number;
}

/** Opens the page in a fresh profile and waits until the first screen can be tapped. */
async function visit(browser: Browser, address: string, locale: string): Promise<Visit> {
  const context = await browser.newContext({ ...PHONE, locale });
  const page = await context.newPage();
  const requests: Visit['requests'] = [];
  page.on('requestfinished', async (request) => {
    const url = request.url();
    if (OWN_TOOL.test(url)) return;
    const entry = { url, bytes: 0 };
    requests.push(entry);
    // What comes last may still be on its way when the page is closed.
    const { responseBodySize = 0, responseHeadersSize = 0 } = (await request.sizes().catch(() => undefined)) ?? {};
    entry.bytes = responseBodySize + responseHeadersSize;
  });
  const begin = performance.now();
  await page.goto(`${address}?driver`);
  if (fs.existsSync(path.join(ROOT, 'src/gameScript/screen', FIRST_SCREEN)))
    await page.waitForFunction(takesTap, FIRST_SCREEN, { polling: 20, timeout: 120_000 });
  else await page.waitForLoadState('networkidle');
  const seconds = (performance.now() - begin) / 1000;
  const seen = requests.slice();
  await page.waitForTimeout(200);
  await context.close();
  return { requests: seen, seconds };
}

/** Runs in the page: whether the screen is there and its first card answers to a finger. */
function takesTap(name: string): boolean {
  interface Seen {
    name: string;
    parent?: Seen;
  }
  const { game } = globalThis as unknown as {
    game: { stage?: { root: { walk(visit: (node: Seen) => void): void }; touch: { nodesAt(at: object): Seen[] } } };
  };
  let isThere = false;
  game.stage?.root.walk((node) => {
    if (node.name === name) isThere = true;
  });
  return isThere && (game.stage?.touch.nodesAt({ x: -171, y: 239 }).length ?? 0) > 0;
}
