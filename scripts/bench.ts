/** Holds engine and page to their budgets: a table of value, limit and verdict. */

import { measureDrawing } from './bench/drawing.ts';
import { measureEngine } from './bench/engine.ts';
import { judge } from './bench/judge.ts';
import { measurePage } from './bench/page.ts';
import { launchBrowser } from './chromium.ts';
import { makeLists } from './prepareLists.ts';
import { serveSources } from './sourceServer.ts';

export async function main(): Promise<number> {
  await makeLists();
  const server = await serveSources();
  const browser = await launchBrowser();
  // One after the other: they would disturb each other's times.
  const measures = [
    ...(await measureEngine()),
    ...(await measureDrawing(browser, server.address)),
    ...(await measurePage(browser)),
  ];
  await browser.close();
  await server.close();
  return judge(measures);
}
