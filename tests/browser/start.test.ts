/** The built page starts in a real browser. */
import { expect, inject, test } from 'vitest';
import { appears, pass } from './fingers.ts';
import { COARSE, useBrowser } from './page.ts';
import { slowServer } from './slowServer.ts';

const open = useBrowser();

// The first row keeps the phone settings of `useBrowser`; the second overrides language and window
// size.
test.each([
  ['a Chinese phone', {}],
  ['an English tablet', { locale: 'en-US', viewport: { width: 768, height: 1024 } }],
])('%s shows the game in its whole window', async (_, options) => {
  const page = await open('?driver', options);
  await appears(page, 'card0/title');
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  const picture = await page.locator('canvas').boundingBox();
  expect(picture).toEqual({ x: 0, y: 0, width, height });
  expect(page.errors).toEqual([]);
});

test('on a slow network every picture of the first screens arrives', async () => {
  const slow = await slowServer(inject('page'));
  // Opened away from the game, so that the listener below is there before the first picture can
  // fail. Console lines from before it was added would be missed.
  const page = await open('CREDITS.md', COARSE);
  const missing: string[] = [];
  page.on('console', (line) => {
    if (line.text().includes('did not load')) missing.push(line.text());
  });
  await page.goto(`${slow.address}?driver`, { waitUntil: 'commit' });
  await appears(page, 'card0/title');
  // Pictures may still be on their way when the title shows; this second of game time lets late
  // failures be logged before the server closes.
  await pass(page, 1);
  slow.close();
  expect(missing).toEqual([]);
});
