/** The built page starts in a real browser. */
import { expect, test } from 'vitest';
import { appears } from './fingers.ts';
import { useBrowser } from './page.ts';

const open = useBrowser();

test.each([
  ['a Chinese phone', {}],
  ['an English tablet', { locale: 'en-US', viewport: { width: 768, height: 1024 } }],
])('%s shows the loading view with the game in it', async (_, options) => {
  const page = await open('?driver', options);
  await appears(page, 'Loading');
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const picture = await page.locator('canvas').boundingBox();
  expect(picture).toEqual({ x: 0, y: 0, width, height });
  expect(page.errors).toEqual([]);
});
