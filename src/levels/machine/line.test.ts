/** Lines drawn with little ink: what the pen does, and what the scenes make of it. */
import { expect, test } from 'vitest';
import type { BeeThornDog } from '../../common/machine/line/BeeThornDog.ts';
import { pointsOf } from '../../common/machine/line/DrawPhysicsTipsData.ts';
import type { LineLevel } from '../../common/machine/line/LineLevel.ts';
import { gapPoints } from '../../common/machine/line/ShrinkRope.ts';
import { lengthOf } from '../../common/machine/line/stroke.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { openLevel } from '../../testing/play.ts';

/**
 * Opens a stage and hands back short tools for drawing and looking up places. The component is
 * cast, not checked, so it suits only stages run by a LineLevel.
 */
async function open(stage: number) {
  const { g, level, component } = await openLevel(stage);
  const own = component as LineLevel;
  const draw = (...through: XY[]) => g.play([{ do: 'path', on: 'draw', through, seconds: 0.5 }]);
  // Rounded, so that tiny drifts of the physics do not spoil a comparison; a missing node gives
  // undefined.
  const place = (name: string) => {
    const node = level.find(name);
    return node && [Math.round(node.x), Math.round(node.y)];
  };
  // Lets the stage settle before a test notes any starting place.
  await g.run(0.3);
  return { g, level, line: own.line, own, draw, place };
}

test('a line follows the finger to its end, but no further than the ink lasts; a dot is no line', async () => {
  const { line, draw, place } = await open(-30001);
  const start = place('traveller1');
  // Only 13 units long, since 12 and 5 make 13: the pen stays open, no body appears and nobody
  // moves.
  await draw([0, 200], [12, 205]);
  expect([line.isOpen, line.lineBody, place('traveller1')]).toEqual([true, undefined, start]);
  // The zigzag asks for about 1800 units, three strokes of some 600 each, but the ink ends at 620.
  await draw([-300, 300], [300, 300], [-300, 280], [300, 260]);
  expect(Math.round(lengthOf(line.drawPoints))).toBe(620);
});

test('whoever falls is back at the start, the line wiped, and another one may be drawn', async () => {
  const { g, line, own, draw, place } = await open(-30001);
  const start = place('traveller1');
  await draw([-200, -112], [0, -100]);
  // The pen is shut while the traveller is under way, and opens again once he has been put back.
  expect(line.isOpen).toBe(false);
  await g.until(() => line.isOpen, 8);
  await g.run(0.2);
  expect([place('traveller1'), line.lineBody]).toEqual([start, undefined]);
  // Put down somewhat above the ground, on both sides.
  await draw([-210, -80], [0, -60], [210, -76]);
  await g.until(() => line.isOpen, 8);
  expect(place('field')?.[0]).toBeLessThan(0);
  // The next one from the traveller's own feet: he steps back.
  await draw([-300, 150], [-190, 140], [40, -170], [180, -222]);
  await g.until(() => own.round === 2, 8);
});

/** Two legs and a lid around whoever sits in the middle. */
const ARCH: XY[] = [
  [-136, -290],
  [-136, -128],
  [136, -128],
  [136, -290],
];

// The flags noted for each stage are: pen open, body present, countdown running. Only the first
// stage keeps the arch.
test('the same arch is a roof, but no light, no house and no corridor; it is refused with a word, and another line may follow at once', async () => {
  const answers = [];
  for (const stage of [-30002, -30003, -30004, -30005]) {
    const { g, line, own, draw } = await open(stage);
    await draw(...ARCH);
    answers.push([line.isOpen, line.lineBody !== undefined, own.lineGame.isCounting]);
    // Drawn with no pause after the refusal, which is what shows that the pen was really free
    // again.
    if (stage !== -30002) await draw(...own.way);
    expect(own.lineGame.isCounting).toBe(true);
    // Stops at a lost level too, so that a failure shows up in the next line instead of as a
    // timeout.
    await g.until(() => own.round > 0 || own.isEnd, 12);
    expect([stage, own.round]).toEqual([stage, 1]);
  }
  const refused = [true, false, false];
  expect(answers).toEqual([[false, true, true], refused, refused, refused]);
});

test('no round of these games is won by the answer of the one before it', async () => {
  for (const stage of [-30002, -30003, -30004, -30005]) {
    const { g, own, draw } = await open(stage);
    const ways: XY[][] = [];
    while (own.round < own.rounds) {
      const { round, way } = own;
      const before = ways.at(-1);
      // The first round has no earlier answer to try.
      if (before) {
        await draw(...before);
        expect([stage, round, own.lineGame.isCounting]).toEqual([stage, round, false]);
      }
      // Kept as a copy, so the list does not depend on what the level does with its own way later.
      ways.push([...way]);
      await draw(...way);
      await g.until(() => own.round > round, 14);
      // Gives the next round time to be laid out before its way is read.
      await g.run(1.2);
    }
  }
}, 60_000);

test('a hive may be bagged from below or all round, and bees are led past the dog from either end', async () => {
  const { g, own, draw } = await open(-30002);
  const next = async (...line: XY[]) => {
    // Noted before drawing, because the round has to be the same when the countdown starts and
    // higher when it is over.
    const { round } = own;
    await draw(...line);
    expect([round, own.lineGame.isCounting]).toEqual([round, true]);
    await g.until(() => own.round > round || own.isEnd, 14);
    await g.run(1.2);
  };
  await next(...own.way);
  // Thirteen points in steps of 30 degrees: the last, at 360, falls on the first, [246, 242], and
  // closes the ring around [246, 142].
  const ring = Array.from(
    { length: 13 },
    (_, i): XY => [246 + 88 * Math.sin((i * Math.PI) / 6), 142 + 100 * Math.cos((i * Math.PI) / 6)],
  );
  await next(...ring);
  expect(own.round).toBe(2);
  // Copied first, because reverse would turn the level's own list around in place.
  await next(...[...own.way].reverse());
  await g.until(() => g.events('won').length > 0, 12);
});

test('a careless line costs the round, which is laid out as it was; the third one ends the level', async () => {
  const { g, own, draw, place } = await open(-30002);
  const lid: XY[] = [
    [-120, -150],
    [120, -150],
  ];
  const start = place('guard1');
  for (const _ of [1, 2]) {
    await draw(...lid);
    await g.until(() => !own.lineGame.isCounting, 9);
    await g.run(2.2);
    // After each of the first two failures the round is still 0, the pen is open and the guard
    // stands where he began.
    expect([own.isEnd, own.round, own.line.isOpen, place('guard1')]).toEqual([false, 0, true, start]);
  }
  await draw(...lid);
  await g.until(() => g.events('lost').length > 0, 16);
});

test('the number of bees may be set for the whole game', async () => {
  // The number is set in the callback given to openLevel, not after the level has been returned.
  const { g, component } = await openLevel(-30002, {}, () => {
    game.globals.beeThornDogAmount = 1;
  });
  await g.play([{ do: 'path', on: 'draw', through: ARCH, seconds: 0.5 }]);
  await g.run(1.5);
  // The setting is 1 and two bees are expected, so it is not simply the total.
  expect((component as BeeThornDog).bees.size).toBe(2);
});

test('a dab is no line; on somebody who has nothing to do with it, it gets an answer', async () => {
  const { g, draw, line } = await open(-30003);
  // About 9 units long and, in the next line, about 4.5: both too short to count as a line.
  await draw([0, 300], [8, 304]);
  await draw([-300, -100], [-296, -98]);
  const said = g.host.sound.history.map(({ name }) => name);
  const lines = ['再长点，这只够一只蛾子', '我认灯塔，月亮别画太像'];
  // The filter runs over the expected lines, so both must have been said, but in either order.
  expect([lines.filter((one) => said.includes(one)), line.isOpen]).toEqual([lines, true]);
});

test('a rope brings what it holds and may be thrown again', async () => {
  const fruit = await open(-30006);
  const bill = () => fruit.g.find('bill1-0/count')?.text;
  // One apple of two, and a tomato.
  await fruit.draw([0, -76], [56, -50], [90, 80], [46, 124], [-60, 96], [-100, 50], [-8, -76]);
  await fruit.g.until(() => fruit.line.isOpen, 6);
  // One of two apples is on the bill, the round is not over, and ropeRoot holds a single child.
  expect([bill(), fruit.own.round, fruit.level.find('ropeRoot')?.children.length]).toEqual(['1/2', 0, 1]);
  expect(fruit.g.host.sound.history.map(({ name }) => name)).toContain('我是菜，隔壁菜场的，就是路过泡个澡');
  await fruit.draw([-150, -66], [-96, -10], [-150, 46], [-204, -10], [-158, -66]);
  await fruit.g.until(() => fruit.own.round === 1, 6);

  // With a spacing of 35 the gap is filled from one and a half times that, 52.5; at 52.4 it stays
  // empty. The new point goes halfway, 26.25, as the whole number 26.
  expect(gapPoints({ x: 0, y: 0 }, { x: 52.4, y: 0 }, 35)).toEqual([]);
  expect(gapPoints({ x: 0, y: 0 }, { x: 52.5, y: 0 }, 35)).toEqual([{ x: 26, y: 0 }]);
});

test('a drawn tip takes whole numbers two by two, and leaves out what has no partner', () => {
  // 12.9 becomes 12, and the 5 at the end is dropped for want of a second number.
  expect(pointsOf('"way":"0,0,12.9,-7,30,40,5,"')).toEqual([
    { x: 0, y: 0 },
    { x: 12, y: -7 },
    { x: 30, y: 40 },
  ]);
});
