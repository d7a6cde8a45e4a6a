/** Files that get lost on the way to a player, or never come. */
import type { Route } from 'playwright-core';
import sharp from 'sharp';
import { inject, test } from 'vitest';
import { appears } from './fingers.ts';
import { COARSE, type OpenPage, useBrowser } from './page.ts';

const open = useBrowser();

/** Opens the game while some of its files do not arrive: each only as often as told. */
async function openWithout(files: RegExp, lose: (route: Route) => unknown, times = 1): Promise<OpenPage> {
  // Every `open` ends in a page load, so this one goes to a plain file: the route has to stand
  // before the game sends its first request.
  const page = await open('CREDITS.md', COARSE);
  const lost = new Map<string, number>();
  await page.route(files, (route) => {
    const url = route.request().url();
    // Counted by address, so one file's losses do not use up another's. With `times` 4, requests 1
    // to 4 find 0 to 3 here and are lost; the fifth goes through.
    const before = lost.get(url) ?? 0;
    lost.set(url, before + 1);
    return before < times ? lose(route) : route.continue();
  });
  // A file that never gets an answer can hold back the page's load event, so this waits only until
  // the document starts to arrive.
  await page.goto(`${inject('page')}?driver`, { waitUntil: 'commit' });
  return page;
}

// An aborted request fails at once. The empty handler never settles its route, so that request
// hangs and no error reaches the page.
test.concurrent.each([
  ['lost', (route: Route) => route.abort()],
  ['never answered', () => {}],
])('a first file of the program that is %s leaves a word and another try', async (_how, lose) => {
  const page = await openWithout(/code\/start-.*\.js/, lose);
  await page.click('text=再试一次', { timeout: 60_000 });
  await appears(page, 'card0/title');
});

test.concurrent('the start goes on when its data are never answered at first', async () => {
  const page = await openWithout(/fonts\.json|shell\/pictures\.json|theme0\.json/, () => {});
  await appears(page, 'card0/title');
});

test.concurrent('frames and buttons that were lost for a while come as long as the list stands', async ({ expect }) => {
  const page = await openWithout(/shell\/.*\.webp/, (route) => route.abort(), 4);
  await appears(page, 'card0/title');
  // The title can show while pictures are still being asked for again, hence the polling.
  await expect.poll(() => page.evaluate(isWhole), { timeout: 60_000 }).toBe(true);
});

test.concurrent('pictures that nobody has seen for long are still there', async ({ expect }) => {
  const page = await open('?driver', COARSE);
  await appears(page, 'card0/title');
  // The first shot needs every picture in place, or one that came late would change the colours by
  // itself.
  await expect.poll(() => page.evaluate(isWhole), { timeout: 60_000 }).toBe(true);
  const before = await sharp(await page.screenshot()).stats();
  await page.evaluate(async () => {
    const { renderer } = (globalThis as unknown as Rendered).game.services.host.view;
    // Below zero, even what was drawn a moment ago counts as unused for too long, so this run
    // spares nothing for its age.
    renderer.gc.maxUnusedTime = -1;
    renderer.gc.run();
    renderer.gc.maxUnusedTime = 60_000;
    await new Promise((resolve) => setTimeout(resolve, 1000));
  });
  const after = await sharp(await page.screenshot()).stats();
  // With 0 digits, `closeTo` allows less than 0.5 of difference: a channel mean of 120.4 passes
  // against 120.8, but not against 121.
  expect(after.channels.map(({ mean }) => mean)).toEqual(before.channels.map(({ mean }) => expect.closeTo(mean, 0)));
});

/** What clears the graphics card's memory. */
interface Rendered {
  game: { services: { host: { view: { renderer: { gc: { maxUnusedTime: number; run(): void } } } } } };
}

/** Runs in the page: whether every picture in sight can be drawn. */
function isWhole(): boolean {
  // `page.evaluate` sends over only the source of this function, so its body must not use values
  // of this module. Types are gone by then and do no harm.
  interface Seen {
    activeInTree: boolean;
    drawn?: { source?: string; picture?: object };
  }
  interface Offered {
    stage: { root: { walk(visit: (node: Seen) => void): void } };
    services: { host: { view: { pages: { textureOf(picture: object): unknown } } } };
  }
  const { stage, services } = (globalThis as unknown as { game: Offered }).game;
  let pictures = 0;
  let lacking = 0;
  stage.root.walk(({ activeInTree, drawn }) => {
    if (!activeInTree || !drawn?.source || !('picture' in drawn)) return;
    pictures++;
    if (!drawn.picture || !services.host.view.pages.textureOf(drawn.picture)) lacking++;
  });
  // Without the lower bound, a stage that is still empty would pass with 0 lacking out of 0.
  return pictures > 20 && lacking === 0;
}
