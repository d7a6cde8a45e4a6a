/** One scene with every part, drawn in a real browser: it looks as it always has, and answers a finger. */
import fs from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { pass, tap, textOf, write } from './fingers.ts';
import { COARSE, useBrowser } from './page.ts';

const open = useBrowser();
const STORED = path.join(import.meta.dirname, 'parts.png');
/** Small enough that letters drawn a little differently do not count. */
const SIZE = { width: 75, height: 133, fit: 'fill' as const };

const coarse = (picture: Buffer) => sharp(picture).resize(SIZE).removeAlpha().raw().toBuffer();

test.concurrent('every part of the engine is drawn', async () => {
  const page = await open('?driver&demo=parts', { deviceScaleFactor: 1 });
  await page.waitForFunction(() => 'Driver' in (globalThis as unknown as { game: object }).game);
  await pass(page, 1);
  const shot = await page.screenshot();
  if (process.env.UPDATE_PICTURES) await sharp(shot).resize(SIZE).png().toFile(STORED);
  const [now, stored] = await Promise.all([coarse(shot), coarse(await fs.readFile(STORED))]);
  const apart = now.reduce((sum, value, i) => sum + Math.abs(value - (stored[i] ?? 0)), 0) / now.length;
  expect(apart).toBeLessThan(6);

  await tap(page, 'button');
  await pass(page, 0.2);
  expect(await textOf(page, 'button')).toBe('点了 1');
  expect(page.errors).toEqual([]);
});

test.concurrent('a text that goes is forgotten by whatever was drawn together with it', async () => {
  const page = await open('?driver&demo=parts', COARSE);
  await page.waitForFunction(() => 'Driver' in (globalThis as unknown as { game: object }).game);
  await pass(page, 0.5);
  // the second cell shows the same number already: nothing new is painted, only the first one's own is thrown away
  await write(page, 'cell0/number', '2');
  await pass(page, 0.2);
  await write(page, 'cell1/number', '3');
  await pass(page, 0.2);
  expect(page.errors).toEqual([]);
});
