/** Holds engine and page to their budgets: a table of value, limit and verdict. */

import { measureDrawing } from './bench/drawing.ts';
import { measureEngine } from './bench/engine.ts';
import type { Measure } from './bench/measure.ts';
import { measurePage } from './bench/page.ts';
import { launchBrowser } from './chromium.ts';
import { makeLists } from './prepareLists.ts';
import { serveSources } from './sourceServer.ts';
import { tableOf } from './table.ts';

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
  console.log(tableOf(['budget', 'value', 'limit', 'verdict'], measures.map(rowOf)));
  return measures.some(isOver) ? 1 : 0;
}

const isOver = ({ value, limit = Number.POSITIVE_INFINITY }: Measure) => !(value <= limit);

function rowOf(measure: Measure): string[] {
  const { what, value, limit, unit = '' } = measure;
  const text = (number: number) => `${Number.isInteger(number) ? number : number.toFixed(2)} ${unit}`.trim();
  if (limit === undefined) return [what, text(value), '', ''];
  return [what, text(value), text(limit), isOver(measure) ? 'OVER' : 'fine'];
}
