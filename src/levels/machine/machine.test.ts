/** Tiles that make characters, and things that go in threes. */
import { expect, test } from 'vitest';
import type { RadicalLevel } from '../../common/machine/RadicalLevel.ts';
import { type CharacterRow, lacking, poolInOrder } from '../../common/machine/radicals.ts';
import { seeded } from '../../engine/core/random.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { openLevel, type Played } from '../../testing/play.ts';
import { SPELLING } from './22703/texts.ts';

/** Left halves of characters: no two of them make anything. */
const LEFT = new Set(SPELLING.rows.filter(({ c2 }) => c2 !== null).map(({ c1 }) => String(c1)));

async function takeUseless(g: Played, root: Node, level: RadicalLevel, count: number): Promise<void> {
  for (let taken = 0; taken < count; taken++) {
    const useless = () => root.find('Group')?.children.find(({ name }) => LEFT.has(name));
    while (!useless()) level.func_Shuffle();
    const tile = useless();
    if (tile) await g.tap('Group', { at: [tile.x, tile.y] });
    await g.run(0.4);
  }
}

test('the tools of the radical level: tiles wait on the shelf, one more slot, new parts on the same pile', async () => {
  const { g, level: root, component } = await openLevel(-22703);
  const level = component as RadicalLevel;
  const xs = (name: string) => root.find(name)?.children.map((tile) => Math.round(tile.x));
  await g.run(0.5);
  expect(level.func_checkputout()).toBe(false);

  await takeUseless(g, root, level, 2);
  level.func_putout();
  await g.run(0.3);
  expect(xs('Staging')).toEqual([-120, 0]);
  expect(xs('Collection')).toEqual([]);

  await g.tap('Staging', { at: [-120, 0] });
  await g.run(0.3);
  expect(xs('Staging')).toEqual([0]);
  expect(xs('Collection')).toEqual([-262]);

  expect(level.func_checkaddSlot()).toBe(true);
  level.func_addSlot();
  await g.run(0.3);
  expect(level.func_checkaddSlot()).toBe(false);
  expect(xs('Collection')).toEqual([-267]);

  const places = xs('Group');
  level.func_highlight();
  level.func_Shuffle();
  await g.run(0.3);
  expect(xs('Group')).toEqual(places);
  expect(root.find('Group')?.children.every(({ scale }) => scale === 1)).toBe(true);
});

test('a full tray is lost only when no tool can help any more', async () => {
  const { g, level: root, component } = await openLevel(-22703);
  const level = component as RadicalLevel;
  await g.run(0.5);
  await takeUseless(g, root, level, 7);
  expect(root.find('Collection')?.children).toHaveLength(6);
  expect(g.find('TipsEffect/text')?.text).toBe('放不下了，点加一格或移出');
  level.func_putout();
  level.func_addSlot();
  await takeUseless(g, root, level, 3);
  await g.run(5);
  expect(g.events('lost')).toHaveLength(0);
  await takeUseless(g, root, level, 1);
  await g.run(5);
  expect(g.events('lost')).toHaveLength(1);
});

test('parts are dealt in order by blocks, and those that a wrong count leaves out are found missing', () => {
  const rows: CharacterRow[] = Array.from({ length: 40 }, (_, i) => ({ id: i, c1: i + 1, c2: null, w: `${i}`, t: 1 }));
  const characters = rows.map(({ w }) => w);
  const pool = poolInOrder(rows, characters, seeded(3));
  expect(pool.slice(0, 30).sort((a, b) => a - b)).toEqual(rows.slice(0, 30).map(({ c1 }) => c1));
  expect(pool.slice(30).every((part) => part > 30)).toBe(true);

  const double: CharacterRow[] = [{ id: 1, c1: 7, c2: 7, w: '林', t: 1 }];
  expect(lacking(double, ['林', '林'], [7, 7, 7])).toEqual([7]);
});

test('three that do not belong together all go back; three that do are gone, and one tip with them', async () => {
  const { g, level: root, component } = await openLevel(-22422);
  const things = () => (root.find('creatLayer')?.children ?? []).filter((slot) => slot.children.length);
  const byGroup = new Map<unknown, Node[]>();
  for (const slot of things()) {
    const group = slot.children[0]?.data.colorId;
    byGroup.set(group, [...(byGroup.get(group) ?? []), slot]);
  }
  const [first = [], second = []] = [...byGroup.values()];
  const intoBar = async (slots: readonly (Node | undefined)[]) => {
    for (const slot of slots) {
      const layer = root.find('touchLayer');
      const place = slot && layer?.toLocal(slot.toWorld());
      if (place) await g.drag('touchLayer', 'groups', { grip: [place.x, place.y] });
      await g.run(0.25);
    }
  };
  await intoBar([first[0], first[1], second[0]]);
  await g.run(0.25);
  expect(things()).toHaveLength(27);

  const merges = () => g.host.sound.history.filter(({ name }) => name === 'hecheng').length;
  const tip = component.func_getTips?.();
  const group = first[0]?.children[0]?.data.colorId;
  await intoBar(first);
  expect(merges()).toBe(0);
  await g.run(1.5);
  expect([things().length, merges()]).toEqual([24, 1]);
  expect(component.func_getTips?.() === tip).toBe(group !== 1);

  await g.until(() => g.events('lost').length > 0, 160);
  expect(g.find('lbTime')?.text).toBe('倒计时：0');
});
