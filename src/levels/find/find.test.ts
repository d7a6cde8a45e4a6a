/** Rules of the find-the-fault levels that a solution does not meet: misses, locked things, tips, the level's own clock. */
import { expect, test } from 'vitest';
import type { FindLevel } from '../../common/find/FindLevel.ts';
import { drag, seek } from '../../common/level/moves.ts';
import { figureOf } from '../../common/telling/Actor.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import { openGame, openLevel, type Played } from '../../testing/play.ts';
import bedroom from './21870/scene.ts';

/** In the bedroom's window, between the certificate and the curtain. */
const WALL = [-104, 290] as const;

/**
 * The cast is unchecked, so the stage has to be a find-the-fault one.
 */
async function play(stageID: number) {
  const { g, component } = await openLevel(stageID);
  return { g, level: component as FindLevel };
}

/** A finger on whatever lies at the middle of a node. */
async function touch(g: Played, name: string): Promise<void> {
  const at = g.node(name)?.toWorld();
  if (!at) throw new Error(`there is no '${name}'`);
  // Start and end go in separate steps of 0.02 seconds, so the whole press takes 0.04.
  for (const phase of ['start', 'end'] as const) {
    g.game.stage.touch.push({ id: 70, phase, ...at });
    await g.run(0.02);
  }
}

/** Places that are filled once everything has arrived. */
async function finds(g: Played, level: FindLevel) {
  await g.run(1.2);
  // Without an answer node this is undefined, and a length check on it fails instead of passing as
  // zero finds.
  return level.dict.answerLayoutNode?.children.filter((slot) => slot.find('found')?.active);
}

test('what was found by a tap can still be carried to whoever waits for it', async () => {
  const { g } = await play(-21870);
  await g.run(1);
  await g.tap('closet');
  await g.run(1);
  await g.tap('dumpling');
  // The find has two seconds to play out before the same thing is picked up again.
  await g.run(2);
  await g.drag('dumpling', '9_touchShowNode');
  await g.run(0.5);
  expect(g.find('fed')?.visible).toBe(true);
});

test('only a tap on nothing is a miss', async () => {
  const { g, level } = await play(-21870);
  const tapWindow = () => g.tap('imgParentNode', { at: WALL });
  await tapWindow();
  // A miss costs 5. Running time is not counted in here: the value is still exactly 5 after the
  // waits and gestures below.
  expect(level._curTime).toBe(5);
  await touch(g, '101_touchShowNode');
  await g.run(0.5);
  // The curtain has to be out of the way before 8 can be found.
  await g.swipe('101_touchShowNode', [130, 0], 0.4);
  await g.tap('8_touchShowNode');
  // A second touch on what is already found is neither another find nor a miss.
  await touch(g, '8_touchShowNode');
  expect(level._curTime).toBe(5);
  expect(await finds(g, level)).toHaveLength(1);
  await tapWindow();
  expect(level._curTime).toBe(10);
});

test('what a slide uncovers is found only after its whole way', async () => {
  const { g, level } = await play(-21870);
  // The curtain's x is in map units, so each swipe is multiplied by the map's scale to move it by
  // that many of them.
  const scale = level.dict.map?.scaleX ?? 1;
  const curtain = level.dict['101_touchShowNode'] as Node;
  const home = curtain.x;
  await g.swipe('101_touchShowNode', [99 * scale, 0], 0.4);
  await g.run(0.2);
  expect(curtain.x).toBeCloseTo(home + 99);
  await touch(g, '8_touchShowNode');
  expect(await finds(g, level)).toHaveLength(0);
  // 99 + 10 would be 109, but the curtain stops at 100, and only there does 8 let itself be found.
  await g.swipe('101_touchShowNode', [10 * scale, 0], 0.4);
  await touch(g, '8_touchShowNode');
  expect(await finds(g, level)).toHaveLength(1);
  expect(curtain.x).toBeCloseTo(home + 100);
});

test('a tip stays until its thing is found; the answer is all that remain', async () => {
  const { g, level } = await play(-21870);
  const first = level.func_getTips();
  expect(level.func_getTips()).toBe(first);
  // One line for each thing still to be found: 12 now, 11 after one find.
  expect(level.func_getAnswer()?.split('\n')).toHaveLength(12);
  await g.tap('3_touchShowNode');
  // This holds only if the first tip was about 3; a tip about something else would have stayed.
  expect(level.func_getTips()).not.toBe(first);
  expect(level.func_getAnswer()?.split('\n')).toHaveLength(11);
});

test('a short press uncovers, a mask comes along with the finger and gives way to a long enough swipe', async () => {
  const { g, level } = await play(-22368);
  await g.tap('13_touchShowNodelong');
  await g.tap('2_touchShowNode');
  expect(await finds(g, level)).toHaveLength(1);
  const mask = level.dict.eyeNode as Node;
  const { y } = mask;
  // With 59 the mask moves but stays on, and a touch on 5 still finds nothing.
  await g.swipe('eyeNode', [0, -59]);
  expect(mask.y).toBeLessThan(y - 50);
  await touch(g, '5_touchShowNode');
  expect(await finds(g, level)).toHaveLength(1);
  // 70 across and 62 along make a way of about 93, which is enough for the mask to go.
  await g.swipe('eyeNode', [70, -62]);
  expect(mask.active).toBe(false);
  await g.tap('5_touchShowNode');
  expect(await finds(g, level)).toHaveLength(2);
});

test('without a shell the level keeps its own time from the first touch, and is lost once when it is over', async () => {
  const g = openGame();
  // No level is opened here, so the prefab is put on the stage by hand, and shellReady has to be
  // called from the test as well.
  const root = instantiate(bedroom);
  g.game.stage.root.addChild(root);
  const level = root.components[0] as FindLevel;
  await g.run(0.1);
  level.shellReady();
  await g.until(() => level.isReady, 10, 'the level');
  // the picture has shown its sides
  await g.run(5);
  // Over five seconds have passed and the full 90 still stand, since nothing has been touched.
  expect(g.find('lblTime')?.text).toBe('时间：90');
  await g.tap('imgParentNode', { at: WALL });
  await g.tap('imgParentNode', { at: WALL });
  await g.run(1);
  // Two misses at 5 and about one second since the first touch: 90 - 10 - 1 = 79.
  expect(g.find('lblTime')?.text).toBe('时间：79');
  // 16 misses cost 80, more than the 79 left, so the time runs out whatever the seconds between
  // them add.
  for (let i = 0; i < 16; i++) await g.tap('imgParentNode', { at: WALL });
  await g.run(4);
  expect(g.find('lblTime')?.text).toBe('时间：0');
  expect(g.events('lost')).toHaveLength(1);
});

test('whoever speaks moves the lips for as long as the line stands, and the others start at the find', async () => {
  const { g, level } = await play(-20917);
  const moves = () => ['yanLi', 'dog'].map((name) => figureOf(level.dict[name])?.move);
  expect(moves()).toEqual(['idle', 'idle']);
  await g.tap('2_touchShowNode');
  expect(moves()).toEqual(['talk', 'gasp']);
  await g.run(1);
  // The dog's gasp is over within the second, while the line of yanLi still stands.
  expect(moves()).toEqual(['talk', 'idle']);
  await g.run(5);
  expect(moves()).toEqual(['idle', 'idle']);
});

test('what is tiny is found by the lens put down on it, not by a finger, and costs no time', async () => {
  const { g, level } = await play(-20694);
  await g.tap('1_touchShowNode');
  expect(await finds(g, level)).toHaveLength(0);
  expect(level._curTime).toBe(0);
  // 59 is the lens. Put down on 11 it finds nothing, so the find below comes from the place and
  // not from the drag.
  await g.drag('59_touchShowNode', '11_touchShowNode');
  expect(await finds(g, level)).toHaveLength(0);
  await g.drag('59_touchShowNode', '1_touchShowNode');
  expect(await finds(g, level)).toHaveLength(1);
});

test('whoever lives in the glass knocks once a second under the moving lens, until it is found', async () => {
  const { g, level } = await play(-22017);
  await g.until(() => level.phase.isOpen);
  // The visitor rings first.
  await g.tap('8_touchShowNode');
  await g.run(1);
  await g.swipe('lid', [0, 20]);
  await g.run(0.5);
  const knocks = () => g.host.sound.history.filter(({ name }) => name === 'knock').length;
  const home = g.node('59_touchShowNode')?.toWorld() ?? { x: 0, y: 0 };
  const glass = g.node('6_touchShowNode')?.toWorld() ?? { x: 0, y: 0 };
  const hover = async (seconds: number) => {
    g.game.stage.touch.push({ id: 70, phase: 'start', ...home });
    for (let i = 0; i < seconds * 10; i++) {
      // The x goes back and forth by 4, so the lens keeps moving although it stays over the glass.
      g.game.stage.touch.push({ id: 70, phase: 'move', x: glass.x + (i % 2) * 4, y: glass.y });
      await g.run(0.1);
    }
  };
  await hover(2.5);
  // In 2.5 seconds there is room for a knock at the start and one after each full second, which
  // makes three.
  expect(knocks()).toBe(3);
  g.game.stage.touch.push({ id: 70, phase: 'end', ...glass });
  await g.run(2);
  // The lens was put down on 6 and has found it, so moving it again brings no fourth knock.
  await g.swipe('59_touchShowNode', [8, 0], 2);
  expect(knocks()).toBe(3);
});

test('the warden sets out at the first look around, is hurried by a miss, and comes up once', async () => {
  const { g, level } = await play(-21912);
  // These 100 seconds count for nothing, as nobody has looked around yet.
  await g.run(100);
  await g.tap('imgParentNode', { at: [20, 250] });
  expect(level._curTime).toBe(5);
  await g.run(84);
  // 84 seconds and the 5 of the miss make 89; three seconds later it is 92, and the loss has been
  // decided in between.
  expect(level.ending.expected).toBe(undefined);
  await g.run(3);
  expect(level.ending.expected).toBe('lost');
  // Long enough for the ending to play out, and for a second loss to show if there were one.
  await g.run(8);
  expect([g.events('won').length, g.events('lost').length]).toEqual([0, 1]);
});

test('the seal may lie in the freezer before it gets its cold towel', async () => {
  const { g, level } = await play(-21912);
  const carry = async (thing: string, to: string) => {
    await g.play([seek(thing, [drag(thing, to)])], () => level.node);
    await g.run(0.5);
  };
  await carry('bag', 'item_zaji');
  await carry('seal', 'item_freezer');
  await g.play([seek('106_touchShowNode')], () => level.node);
  await carry('towel', '106_touchShowNode');
  // Using the towel on 106 does not take it away, so it can still be carried to the freezer.
  expect(g.find('towel')?.visible).toBe(true);
  await carry('towel', 'item_freezer');
  expect([g.find('towel')?.visible, level.find('node_tab/6')?.opacity]).toEqual([false, 255]);
});
