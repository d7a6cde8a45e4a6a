/** The built game inside a mini-game host: a level is won with a tip that a video has paid for; the one before it was a present. */
import { expect, test } from 'vitest';
import room from '../../src/levels/find/21870/solution.ts';
import { fakeMiniGame } from '../../src/testing/fakeHosts.ts';
import { appears, begins, play, tap, textOf } from './fingers.ts';
import { COARSE, useBrowser } from './page.ts';

const open = useBrowser();

test.concurrent.each(['tt', 'wx'])('a player of %s watches a video for a tip, and wins', async (name) => {
  const page = await open('?driver', COARSE, `globalThis.${name} = (${fakeMiniGame})('watched')`);
  await appears(page, 'card0/title');
  await tap(page, 'card0');
  await begins(page, -21870);
  // The first one is a present; the next one speaks of another thing, since one has been found by then.
  for (const moves of [room.win.slice(0, 2), room.win.slice(2)]) {
    await tap(page, 'tipBtn');
    await appears(page, 'Tip/text');
    expect(await textOf(page, 'Tip/text')).toContain('点');
    await tap(page, 'Tip/noBtn');
    await play(page, moves);
  }
  await appears(page, 'nextBtn');
  const log = await page.evaluate(
    (host) => (globalThis as unknown as Record<string, { log: string[] }>)[host]?.log,
    name,
  );
  expect(log?.filter((line) => line === 'show video')).toHaveLength(1);
  expect(page.errors).toEqual([]);
});
