/** Opens a page and has it measure what drawing a typical level takes. */
import type { Browser } from 'playwright-core';
import { PHONE } from '../chromium.ts';
import type { Measure } from './measure.ts';

/** Counts the calls to the graphics card; runs before anything else in the page. */
function countWork(): void {
  const work = { draws: 0, uploads: 0, textures: 0 };
  Object.assign(globalThis, { work });
  const card = WebGL2RenderingContext.prototype as unknown as Record<string, (...args: unknown[]) => unknown>;
  const note = (names: string[], count: () => void) => {
    for (const name of names) {
      const real = card[name];
      card[name] = function (this: unknown, ...args) {
        count();
        return real?.apply(this, args);
      };
    }
  };
  note(['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'], () => work.draws++);
  note(['texImage2D', 'texSubImage2D', 'texStorage2D'], () => work.uploads++);
  note(['createTexture'], () => work.textures++);
  note(['deleteTexture'], () => work.textures--);
}

/** `address` is a server that hands out the sources. */
export async function measureDrawing(browser: Browser, address: string): Promise<Measure[]> {
  const page = await browser.newPage({ ...PHONE, deviceScaleFactor: 1 });
  await page.addInitScript(countWork);
  await page.goto(`${address}?driver&demo`);
  await page.waitForFunction('globalThis.game?.page !== undefined');
  const measures = await page.evaluate(
    "import('/scripts/bench/drawInPage.ts').then((bench) => bench.measureDrawing())",
  );
  await page.close();
  return measures as Measure[];
}
