/** Hidden things that are counted. */
import { expect, test } from 'vitest';
import { seek } from '../../common/level/moves.ts';
import type { HiddenCountLevel } from '../../common/spot/HiddenCountLevel.ts';
import { openLevel } from '../../testing/play.ts';
import shoes from './21768/texts.ts';

// The three quick taps together score only 2. The lamp adds 6 when it is tapped again two seconds
// later, which makes 8, so its first tap did not count.
test('one find at a time flies into the list, and only what lies open is found', async () => {
  const { g, component } = await openLevel(-21768);
  const level = component as HiddenCountLevel;
  await g.tap('抱枕');
  await g.tap('盆栽');
  await g.tap('吊灯');
  await g.run(2);
  expect(level.curNum).toBe(2);
  await g.tap('吊灯');
  await g.run(2);
  expect([level.curNum, g.find('labTopNumInfo')?.text]).toEqual([8, '8/3000']);
});

// Opening the cupboard is not enough to bring `鞋1` out: it is still invisible until `柜子鞋子` has
// been taken. The count is read once at the end, so 702 is the sum of whatever the three taps
// scored.
test('the shoes on his feet are out of reach while he lies under the others', async () => {
  const { g, component } = await openLevel(-21768);
  const level = component as HiddenCountLevel;
  await g.tap('柜子');
  expect(g.find('鞋1')?.visible).toBe(false);
  await g.tap('柜子鞋子');
  await g.run(2);
  await g.tap('鞋1');
  await g.run(2);
  expect(level.curNum).toBe(702);
});

// `places` reads both positions afresh, before and after the drags. The first reading has to be a
// snapshot, or the hammer would be compared with itself.
test('a hammer that misses stays where it is, scissors go home', async () => {
  const { g } = await openLevel(-21768);
  const places = () => ['锤子', '剪刀'].map((tool) => g.node(tool)?.position);
  const [hammer, scissors] = places();
  await g.drag('锤子', 'girl');
  await g.drag('剪刀', 'girl');
  await g.run(1);
  expect(places()[0]).not.toEqual(hammer);
  expect(places()[1]).toEqual(scissors);
});

// Lines for a tool on a thing are keyed `tool@thing`, and entry 1 of such a line is the sound that
// must have been played last.
test('a tool on the wrong thing has an answer of its own', async () => {
  const { g } = await openLevel(-21768);
  await g.drag('剪刀', 'plain');
  expect(g.host.sound.history.at(-1)?.name).toBe(shoes.lines['剪刀@plain'][1]);
});

// Starting from 2998, the plant completes the 3000. The picture is still hidden after 1 second,
// shown without a win at 3.2, and the win has been told exactly once by 5.2.
test('everything is seen in one last picture before the win is told', async () => {
  const { g, component } = await openLevel(-21768);
  (component as HiddenCountLevel).curNum = 2998;
  await g.tap('盆栽');
  await g.run(1);
  expect(g.find('finale')?.visible).toBe(false);
  await g.run(2.2);
  expect([g.find('finale')?.visible, g.events('won').length]).toEqual([true, 0]);
  await g.run(2);
  expect(g.events('won').length).toBe(1);
});

// Two seconds after the tap nothing is counted and the find is still in place; by five seconds it
// has scored 2.
test('where somebody explains each find, it flies after his words', async () => {
  const { g, component } = await openLevel(-22325);
  const level = component as HiddenCountLevel;
  await g.tap('flipFlops');
  await g.run(2);
  expect([level.curNum, g.find('flipFlops')?.visible]).toEqual([0, true]);
  await g.run(3);
  expect(level.curNum).toBe(2);
});

// The scene is put into this state by hand instead of being played up to it. The throw also tells
// TypeScript that all three nodes exist from there on.
test('a bus that nobody can see does not stop, and is counted all the same', async () => {
  const { g, component } = await openLevel(-22325);
  const level = component as HiddenCountLevel;
  const [curtain, bus, box] = ['curtain', 'bus', 'busBox'].map((name) => level.find(name));
  if (!curtain || !bus || !box) throw new Error('no bus');
  curtain.active = false;
  for (const node of [bus, box]) node.active = true;
  bus.x = 300;
  await g.tap('busBox');
  await g.run(0.5);
  expect(bus.x).toBe(300);
  await g.tap('busBox');
  await g.run(5);
  expect(level.curNum).toBe(398);
});

// The gavel's place is noted before anybody speaks, and no drag ever happens here. `ceiling_MT`
// starts inactive in the scene, so finding it active proves that the blow fell, and the equal
// position proves that the gavel came back.
test('a tool that strikes by itself knows where it lay, even if nobody has touched it', async () => {
  const { g, level } = await openLevel(-22677);
  const gavel = level.find('hammer');
  const home = gavel?.position;
  for (const who of ['xuKe', 'nuo']) {
    await g.play([seek(who)], () => level);
    await g.run(3);
  }
  await g.run(6);
  expect([gavel?.position, level.find('ceiling_MT')?.active]).toEqual([home, true]);
});
