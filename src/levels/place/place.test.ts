/** Drops that are refused, and cards that come when their time has come. */
import { expect, test } from 'vitest';
import { pull, swipe, tap, wait } from '../../common/level/moves.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import type { PagedPlaceListLevel } from '../../common/place/index.ts';
import { giving } from '../../common/place/placeSolution.ts';
import { PageView } from '../../engine/parts/PageView.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import { loadPrefab } from '../../registry.ts';
import { openLevel } from '../../testing/play.ts';
import bicycle from './22638/index.ts';
import roommates from './22991/index.ts';
import goddesses from './24265/index.ts';

// The card 49 is dropped twice on the same target. The first drop must leave it in the list, or
// the second could not pull it.
test('a thing that stands on another waits for it', async () => {
  const { g, level } = await openLevel(-22329);
  const give = (id: string) => g.play([pull(id, 'node_1', 'nodeList', [0, 100])], () => level);
  // A node that is not found gives undefined, which fails the comparison with false as well, so a
  // wrong id cannot pass as a refusal.
  const stands = (id: string) => level.find('imgNode')?.child(id)?.active;
  await give('49');
  expect(stands('49')).toBe(false);
  await give('50');
  await give('49');
  expect([stands('50'), stands('49')]).toEqual([true, true]);
});

test('a bicycle without a radio gets its number plate', async () => {
  const { g, level } = await openLevel(-22638);
  // These twelve leave out 38, which is given only after the tap on the phone.
  const parts = giving(bicycle, 48, 44, 45, 37, 46, 43, 41, 39, 40, 47, 36, 50);
  await g.play([...parts, tap('phoneNode'), wait(3), ...giving(bicycle, 38), wait(12)], () => level);
  // An exact length also catches a win that is announced twice.
  expect(g.events('won')).toHaveLength(1);
});

test('concrete comes when both halves are in the pool; a helmet is taken later, too', async () => {
  const { g, level } = await openLevel(-24138);
  await g.run(3);
  const give = (id: string, to: string) => g.play([pull(id, to, 'nodeList'), wait(3)], () => level);
  // Read afresh on each call, because the list changes as cards are used and added. Without a list
  // it is empty, but then the check for a card that lies there would fail.
  const cards = () => level.find('nodeList')?.find('content')?.children ?? [];
  const lies = (id: string) => cards().some((card) => card.find('imgIcon')?.data.targetId === id);
  await give('19', 'area_pool');
  // One half alone must not bring the card 12.
  expect(lies('12')).toBe(false);
  await give('17', 'area_pool');
  expect(lies('12')).toBe(true);
  // The new card has to be the first in the list and fully opaque, not still fading in.
  expect(cards()[0]?.find('imgIcon')).toMatchObject({ data: { targetId: '12' }, opacity: 255 });
  await give('18', 'site');
  await give('1', 'huangshang');
  // A card that has left the list was accepted; a refused one would still lie there.
  expect([lies('18'), lies('1')]).toEqual([false, false]);
});

test('cement on the upper edge of the pool is in the pool, and can be taken out and poured', async () => {
  const { g, level } = await openLevel(-24138);
  await g.run(3);
  const stands = (id: string) => level.find('imgNode')?.child(id)?.active;
  // The offset of 30 moves the drop away from the middle of the pool, towards its edge.
  await g.play([pull('19', 'area_pool', 'nodeList', [0, 30]), wait(1)], () => level);
  expect([stands('19'), stands('12')]).toEqual([true, false]);
  await g.drag('19', 'site');
  await g.run(0.5);
  // The same drag has to clear 19 from the pool and make 12 stand, so both are checked together.
  expect([stands('19'), stands('12')]).toEqual([false, true]);
});

test('nobody turns a page while its ghost introduces himself', async () => {
  const { g, level } = await openLevel(-22993);
  const page = () => level.find('pageView')?.get(PageView)?.page;
  // This swipe comes while the introduction still runs. The same swipe is repeated six seconds
  // later, so time alone makes the difference.
  await g.swipe('game', [-300, 0]);
  expect(page()).toBe(0);
  await g.run(6);
  await g.swipe('game', [-300, 0]);
  expect(page()).toBe(1);
});

test('what is given in another way than by its card counts for whatever has waited for it', async () => {
  const { g, component, level } = await openLevel(-23710);
  // Pages count from 0, so this opens the sixth directly, without playing the ones before it.
  level.find('pageView')?.get(PageView)?.setCurrentPageIndex(5);
  await g.run(8);
  // Calls the component itself instead of pulling cards. The cast is needed because receive
  // belongs to the paged list, not to the general component type.
  for (const id of ['57', '59']) (component as PagedPlaceListLevel).receive(id);
  await g.run(1);
  await g.drag('bear', 'lap');
  await g.run(0.5);
  // The bear vanishes only if the drop was accepted.
  expect(level.find('bear')?.active).toBe(false);
});

test('the end waits for what a gesture has begun, and comes once', async () => {
  const { g, component, level } = await openLevel(-24265);
  const { lines = {} } = (component as SceneLevel).texts ?? {};
  // 15 is held back, so that the swipe can follow it without a wait and still be under way when
  // the last card is given.
  const all = giving(goddesses, 1, 3, 13, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14);
  await g.play([...all, wait(3), pull('15', 'node_3'), swipe('sb', 120, 0), wait(12)], () => level);
  // Keeps just the two sounds in question, in the order in which they were played; a repeated one
  // would lengthen the list and fail the next check.
  const said = g.host.sound.history.filter(({ name }) => name === lines.change?.[1] || name === lines.back?.[1]);
  expect(said.map(({ name }) => name)).toEqual([lines.change?.[1], lines.back?.[1]]);
  // The second line must start later than the first one's whole length after its start, so the two
  // never overlap.
  expect((said[1]?.time ?? 0) - (said[0]?.time ?? 0)).toBeGreaterThan(said[0]?.seconds ?? 0);
  expect(g.events('won')).toHaveLength(1);
});

test('the tip of a shared room shows everything in its place', async () => {
  const { g } = await openLevel(-22991);
  const picture = instantiate(await loadPrefab('kelta_vok/prefab/tips/kelta_vok_tip-22991-tip'));
  // The tip is hung on the stage by hand, since no button of the level opens it here.
  g.game.stage.root.addChild(picture);
  await g.until(() => picture.opacity > 0);
  // An id without a node drops out here, and the comparison of lengths below then reports it.
  const places = Object.entries(roommates.items).flatMap(([id]) => picture.find(id) ?? []);
  expect(places.length).toBe(Object.keys(roommates.items).length);
  const isThere = (place: Node) => {
    // A place with a Spot is drawn by its parent's skeleton and counts as filled when that part
    // has look 1. Any other place only has to be active, with all its parents.
    const part = place.get(Spot)?.part;
    return part ? place.parent?.get(Skeleton)?.lookOf(part) === 1 : place.activeInTree;
  };
  // Compares the keys with an empty list, so a failure names the places that are missing.
  expect(places.filter((place) => !isThere(place)).map(({ key }) => key)).toEqual([]);
});
