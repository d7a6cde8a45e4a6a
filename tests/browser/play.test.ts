/** The built game, played as on a phone: from an empty profile through levels, and back again another day. */
import { expect, test } from 'vitest';
import { drag, tap as toTap, wait } from '../../src/common/contract.ts';
import room from '../../src/levels/find/21870/solution.ts';
import { levelFolders, rowOf } from '../../src/testing/levels.ts';
import { appears, begins, play, tap, textOf } from './fingers.ts';
import { COARSE, useBrowser } from './page.ts';

const open = useBrowser();

/** The stage at a place of the play order, from 0. */
async function stageAt(place: number): Promise<number> {
  const rows = await Promise.all(
    levelFolders.map(async (folder) => ({
      id: folder.id,
      place: (await rowOf(folder))?.place ?? Number.POSITIVE_INFINITY,
    })),
  );
  // Counts along the sorted rows, not by the value of `place`: with places 3, 7 and 9,
  // `stageAt(1)` gives the level at 7. Levels without a row sort last.
  return rows.sort((a, b) => a.place - b.place)[place]?.id ?? 0;
}

test.concurrent('a new player finds twelve things, goes on to the next level, and comes back to an open list', async () => {
  const page = await open('?driver', COARSE);
  await appears(page, 'card0/title');
  const second = await stageAt(1);
  await tap(page, 'card0');
  await begins(page, -21870);
  await play(page, room.win);
  await appears(page, 'nextBtn');
  await tap(page, 'nextBtn');
  // The progress must be in storage before the reload below, which keeps the storage but drops
  // whatever the program holds only in memory.
  await page.waitForFunction(() => localStorage.getItem('tideMoss_alreadyPlay')?.startsWith('{"0":[1]'));
  await begins(page, second);
  expect(await textOf(page, 'number')).toBe('第2关');

  await page.reload();
  // The reload also drops the page's `seer`. `appears` makes a new one, which `begins` and
  // `textOf` use but never create.
  await appears(page, 'card1/title');
  await tap(page, 'card1');
  await begins(page, second);
  expect(await textOf(page, 'number')).toBe('第2关');
  expect(page.errors).toEqual([]);
});

test.concurrent('money is dragged onto ten things of a home', async () => {
  const page = await open('?driver', COARSE);
  await appears(page, 'developEditBox');
  await tap(page, 'developEditBox');
  // Typing goes to a real `input` element of the page, which `fill` waits for after the tap.
  await page.fill('input', '-23210');
  await page.press('input', 'Enter');
  await begins(page, -23210);
  // Tokens are counted on from `first`: `give([10, 7], 3)` drags token3 to area_10, then token4 to
  // area_7, with half a second after each.
  const give = (things: number[], first: number) =>
    things.flatMap((thing, i) => [drag(`token${first + i}`, `area_${thing}`), wait(0.5)]);
  // Grandfather looks wherever the cat sits.
  const moves = [toTap('cat'), wait(0.8)];
  // The groups start at 1, 3, 5 and 8, so that tokens 1 to 10 are each used once. A group's length
  // and the next start must change together.
  await play(page, [
    ...give([1, 9], 1),
    ...moves,
    ...give([10, 7], 3),
    ...moves,
    ...give([2, 3, 4], 5),
    ...moves,
    ...give([5, 6, 8], 8),
  ]);
  await appears(page, 'nextBtn');
  expect(page.errors).toEqual([]);
});
