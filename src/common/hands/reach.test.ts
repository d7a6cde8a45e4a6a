/** What hands may expect of any scene: a carried thing is never lost, a done gesture leaves the picture alone, tips can be seen. */
import { expect, test, vi } from 'vitest';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate, sprite } from '../../engine/scene/prefab.ts';
import { levelOf } from '../../gameScript/screen/Game/LevelHost.ts';
import { openGame, type Played } from '../../testing/play.ts';
import type { FindLevel } from '../find/FindLevel.ts';
import { change, effect, type FindOptions, findScene, hide, moveBy, spot } from '../find/index.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import { seek } from './seek.ts';

/** A room with a cup far to the right, and a box and its lid that rules may move. */
async function openRoom(rules: FindOptions['rules']) {
  const g = openGame();
  const texts = { title: '', task: '', tips: [{ id: '1', tips: '点杯子' }], answer: '' };
  const room = findScene({
    id: -21870,
    level: { rules },
    texts,
    scenery: [
      sprite('box', { at: spot(500, 500), size: [90, 90], picture: 'common/card' }),
      sprite('lid', { at: spot(650, 500), size: [90, 90], picture: 'common/card' }),
    ],
    finds: { 1: { at: spot(950, 500), size: [80, 80], painted: true } },
  });
  // The level goes onto the stage and gets a few frames before it hears that the shell is ready;
  // only once it calls itself ready do the tests touch anything.
  const root = instantiate(room);
  g.game.stage.root.addChild(root);
  const level = levelOf(root) as SceneLevel;
  await g.run(0.05);
  level.shellReady();
  await g.until(() => level.isReady === true);
  await g.run(0.1);
  // Failing here names the cause; a missing node would otherwise show up later as a gesture
  // without effect.
  const { box, map } = level.dict as Record<string, Node>;
  if (!box || !map) throw new Error('the room is not as it should be');
  // One stroke in offsets from the box's anchor: the first point is the start, each further one a
  // move with a frame of its own, and the end comes at the last point. `[0, 0], [60, 0]` comes
  // down on the box, goes 60 to the right and lets go there; a single point is a tap.
  const finger = async (...points: (readonly [number, number])[]) => {
    // Read once for each stroke, so a box that follows the finger does not shift the remaining
    // points, while the next stroke begins where the box lies by then.
    const { x, y } = box.toWorld();
    for (const [i, [dx, dy]] of points.entries()) {
      const phase = i === 0 ? 'start' : 'move';
      g.game.stage.touch.push({ id: 1, phase, x: x + dx, y: y + dy });
      await g.run(1 / 60);
    }
    const [dx, dy] = points.at(-1) ?? [0, 0];
    g.game.stage.touch.push({ id: 1, phase: 'end', x: x + dx, y: y + dy });
    // Half a second for what the end sets off; whoever looks at the box afterwards sees it after
    // this time, not at the moment of letting go.
    await g.run(0.5);
  };
  return { g, level, box, map, finger };
}

/**
 * Counts on the box whichever thing the rule belongs to, so a rule of the lid can be checked there
 * too. Until the first run `bumps` is not set, hence the fallback to 0.
 */
const bump = change('box', ({ data }) => {
  data.bumps = Number(data.bumps ?? 0) + 1;
});

/** Whether a thing nods within a second. */
async function nodded(g: Played, thing: Node): Promise<boolean> {
  const { scaleX } = thing;
  let hasNodded = false;
  // Looks after every frame, since a nod ends at the scale it began with and a single look at the
  // end would miss it. The whole second passes even when the nod was seen early.
  for (let i = 0; i < 60; i++) {
    await g.run(1 / 60);
    hasNodded ||= thing.scaleX !== scaleX;
  }
  return hasNodded;
}

// The first move of 60 already exceeds the 40 or 20 that the rows ask for; the other 120 are what
// must not reach the picture. In the second row the box is even hidden while the finger is still
// down.
test.each([
  { do: 'slide', along: 'right', way: 40 } as const,
  { do: 'slide', along: 'right', way: 40, runs: [hide('box')] } as const,
  { do: 'right', way: 20, follows: true } as const,
])('the rest of a gesture that has used its thing up does not move the picture: $do', async (gesture) => {
  const { map, finger } = await openRoom([{ on: 'box', uses: true, ...gesture }]);
  const { x } = map;
  await finger([0, 0], [60, 0], [120, 0], [180, 0]);
  expect(map.x).toBe(x);
});

// The expected triple holds the signs of x, y and angle: a turn by −90 gives −1 in the last place,
// and a drop shows itself by lifting. No direction is shown while `key` is missing, nor for a
// double tap.
test.each([
  [{ do: 'slide', along: 'left' } as const, [-1, 0, 0]],
  [{ do: 'up' } as const, [0, 1, 0]],
  [{ do: 'turn', way: -90 } as const, [0, 0, -1]],
  [{ do: 'drop', onto: '1_touchShowNode' } as const, [0, 1, 0]],
  [{ do: 'slide', along: 'left', needs: ['key'] } as const, [0, 0, 0]],
  [{ do: 'double' } as const, [0, 0, 0]],
])('a thing that is only tapped nods the way it can be moved: %j', async (gesture, way) => {
  const { g, box } = await openRoom([{ on: 'box', ...gesture }]);
  const home = [box.x, box.y, box.angle] as const;
  // Rounded, so that tiny remainders of a movement count as being at home.
  const away = () => [box.x, box.y, box.angle].map((at, i) => Math.round(at - (home[i] ?? 0)));
  // The farthest way on each axis, with its sign; the thing is home again at the end, so it has to
  // be collected on the way.
  const most = [0, 0, 0];
  const { x, y } = box.toWorld();
  // the second finger comes while it nods
  for (const [id, wait] of [
    [1, 0.1],
    [2, 0.6],
  ] as const) {
    for (const phase of ['start', 'end'] as const) g.game.stage.touch.push({ id, phase, x: x + 4, y });
    for (let i = 0; i < wait * 60; i++) {
      await g.run(1 / 60);
      away().forEach((by, axis) => {
        if (Math.abs(by) > Math.abs(most[axis] ?? 0)) most[axis] = by;
      });
    }
  }
  expect(most.map(Math.sign)).toEqual(way);
  // The second tap came six frames after the first: had it taken the place in mid-nod for the
  // home, the box would end beside it.
  expect([away(), box.scaleX]).toEqual([[0, 0, 0], 1]);
});

test('whoever only speaks when tapped, and can be carried, shows that too', async () => {
  const { g, box, finger } = await openRoom([
    { on: 'box', do: 'drop', onto: '1_touchShowNode' },
    { on: 'box', again: true, runs: [effect('tick')] },
  ]);
  const { y } = box;
  // The half second within `finger` is over when the height is compared, and the box is still up;
  // it needs the next half second to come down.
  await finger([0, 0]);
  expect(box.y).toBeGreaterThan(y);
  await g.run(0.5);
  expect(box.y).toBe(y);
});

test('what was wound the wrong way need not be unwound', async () => {
  const { box, finger } = await openRoom([{ on: 'box', do: 'turn', way: 60, done: 'wound' }]);
  // Nine points on a half circle of radius 40, an eighth of π apart; `1` goes counterclockwise,
  // `-1` clockwise.
  const round = (way: 1 | -1) =>
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => {
      const angle = (way * i * Math.PI) / 8;
      return [Math.round(40 * Math.cos(angle)), Math.round(40 * Math.sin(angle))] as const;
    });
  // Three strokes make 540 degrees backwards, the one after them only 180 forwards: the box could
  // not reach 60 if all of it had to be unwound first.
  for (let i = 0; i < 3; i++) await finger(...round(-1));
  expect(box.angle).toBeLessThan(0);
  await finger(...round(1));
  expect(box.angle).toBeGreaterThanOrEqual(60);
});

// Both ways are long enough for their rows: 80 against 60, and 1.2 radians, about 69 degrees,
// against 60. So it is the missing `cup` alone that holds the first push back.
test.each([
  [{ do: 'slide', way: 60 } as const, [0, 40, 80]],
  [{ do: 'turn', way: 60 } as const, [0, 0.6, 1.2]],
])('what is done before its time goes back, and can be done again: %j', async (gesture, way) => {
  const { g, level, box, finger } = await openRoom([
    { on: 'box', ...gesture, needs: ['cup'], runs: [hide('box')] },
    { on: '1_touchShowNode', done: 'cup' },
  ]);
  const { x, angle } = box;
  const push = () =>
    finger(
      ...way.map((at) =>
        gesture.do === 'slide' ? ([at, 0] as const) : ([40 * Math.cos(at), 40 * Math.sin(at)] as const),
      ),
    );
  await push();
  expect([box.active, box.x, box.angle]).toEqual([true, x, angle]);
  // Finding the cup fulfils the second rule, which gives `cup`; the same push as before then hides
  // the box.
  await g.play([seek('1_touchShowNode')], () => level.node);
  await push();
  expect(box.active).toBe(false);
});

test('what is pushed the wrong way shows the right one once it is home', async () => {
  const { g, box, finger } = await openRoom([{ on: 'box', do: 'right', follows: true }]);
  const { x, y } = box.position;
  await finger([0, 0], [0, 80]);
  let most = 0;
  for (let i = 0; i < 60; i++) {
    await g.run(1 / 60);
    // Steps to the right count only at the home height, so that nothing on the way back from the
    // push downwards is taken for the hint.
    if (box.y === y) most = Math.max(most, box.x - x);
  }
  expect([most > 10, box.position]).toEqual([true, { x, y }]);
});

test('a thing that may rest anywhere comes home from beyond the picture, and stays within it', async () => {
  const { box, finger } = await openRoom([{ on: 'box', do: 'drop', onto: '1_touchShowNode', rests: true }]);
  // Taken before the first stroke: the box has to come back to this place, not to the one where it
  // rested in between.
  const home = box.position;
  await finger([0, 0], [-90, -10], [-90, -60]);
  expect(box.x).not.toBe(home.x);
  await finger([0, 0], [-20, -200], [-20, -330]);
  expect(box.position).toEqual(home);
});

test('what has been moved since it was first touched goes back to where it lies now', async () => {
  const { box, finger } = await openRoom([
    { on: 'box', runs: [moveBy('box', { y: -60 }, 0.2)] },
    { on: 'box', do: 'drop', onto: '1_touchShowNode' },
  ]);
  const { x, y } = box.position;
  // The tap moves the box by 60 within 0.2 seconds, so it lies still before the next stroke
  // begins. That stroke misses the cup, and the box must return to the lowered place.
  await finger([0, 0]);
  await finger([0, 0], [-60, 0], [-120, 0]);
  expect(box.position).toEqual({ x, y: y - 60 });
});

// The first press lasts 0.8 seconds but moves by 20, so it must not act. The second rests: nothing
// yet after 0.5 seconds, done after 0.7, with no end sent.
test('a long press acts while the finger still rests on the thing, unless it has moved', async () => {
  const { g, box } = await openRoom([{ on: 'box', do: 'hold', runs: [hide('box')] }]);
  const { x, y } = box.toWorld();
  const touch = (phase: 'start' | 'move' | 'end', by = 0) => g.game.stage.touch.push({ id: 1, phase, x: x + by, y });
  touch('start');
  await g.run(0.2);
  touch('move', 20);
  await g.run(0.6);
  touch('end', 20);
  await g.run(0.1);
  touch('start');
  await g.run(0.5);
  expect(box.active).toBe(true);
  await g.run(0.2);
  expect(box.active).toBe(false);
});

test('a tip brings what it speaks of into the window', async () => {
  const { g, level } = await openRoom([]);
  // A missing cup counts as 999 and therefore as not seen.
  const isSeen = () => (level.find('1_touchShowNode')?.toWorld().x ?? 999) < 330;
  expect(isSeen()).toBe(false);
  expect(level.func_getTips()).toBe('点杯子');
  // Longer than the 0.4 seconds that `reveal` takes to glide.
  await g.run(0.5);
  expect(isSeen()).toBe(true);
});

test('whatever is touched without effect answers within a tenth of a second', async () => {
  const { g, level, box } = await openRoom([]);
  // The number is copied before the tap; `level.sounds` is read again afterwards.
  const { begun } = level.sounds;
  const { x, y } = box.toWorld();
  for (const phase of ['start', 'end'] as const) g.game.stage.touch.push({ id: 1, phase, x, y });
  await g.run(0.1);
  expect(level.sounds.begun).toBeGreaterThan(begun);
  expect(g.errors).toEqual([]);
});

test('a cover comes along and opens under the finger; a stroke that ends too soon leaves it where it was', async () => {
  const { g, box } = await openRoom([{ on: 'box', do: 'right', way: 80, uses: true, runs: [hide('box')] }]);
  const home = box.x;
  const { x, y } = box.toWorld();
  const touch = async (phase: 'start' | 'move' | 'end', by: number) => {
    g.game.stage.touch.push({ id: 1, phase, x: x + by, y });
    await g.run(1 / 60);
  };
  await touch('start', 0);
  await touch('move', 50);
  expect(box.x).toBeGreaterThan(home + 20);
  await touch('end', 50);
  await g.run(0.3);
  expect([box.active, box.x]).toEqual([true, home]);
  await touch('start', 0);
  // 50 is short of the 80 asked for, 100 is beyond it; the box has to be gone before the end is
  // sent.
  for (const by of [50, 100]) await touch('move', by);
  expect(box.active).toBe(false);
  await touch('end', 100);
});

// The first row may act again and again, and 120 is four times its 30, so an angle of 1 shows that
// the stroke itself counts once. Likewise 110 upwards is only the first of the two strokes that
// `nth` wants.
test('one stroke counts once, however far it goes', async () => {
  const { box, finger } = await openRoom([
    { on: 'box', do: 'right', way: 30, again: true, runs: [change('box', (thing) => void thing.angle++)] },
    { on: 'box', do: 'up', nth: 2, runs: [hide('box')] },
  ]);
  await finger([0, 0], [40, 0], [80, 0], [120, 0]);
  expect(box.angle).toBe(1);
  await finger([0, 0], [0, 70], [0, 90], [0, 110]);
  expect(box.active).toBe(true);
  await finger([0, 0], [0, 70], [0, 90]);
  expect(box.active).toBe(false);
});

test('a cover comes off to whichever side it is pulled, if far enough', async () => {
  for (const [x, y] of [
    [-70, 20],
    [70, 0],
    [30, 70],
    [0, -70],
  ] as const) {
    // A new room for each direction, since the box is hidden at the end. Half the way, 35 to 38
    // units, is too little; the whole, 70 to 76, is enough.
    const { box, finger } = await openRoom([{ on: 'box', do: 'pull', runs: [hide('box')] }]);
    await finger([0, 0], [x / 2, y / 2]);
    expect(box.active).toBe(true);
    await finger([0, 0], [x, y]);
    expect(box.active).toBe(false);
  }
});

test('what hides something comes off to any side, unless it can also be moved in another way', async () => {
  // The row asks for upwards, while the stroke below goes 80 downwards.
  const cover = { on: 'box', do: 'up', runs: [hide('box')] } as const;
  const other = { on: 'box', do: 'right', again: true, runs: [bump] } as const;
  for (const [rules, isOff] of [
    [[cover], true],
    [[cover, other], false],
    [[{ on: 'box', do: 'up', runs: [bump] } as const], false],
  ] as const) {
    const { box, finger } = await openRoom(rules);
    await finger([0, 0], [0, -40], [0, -80]);
    expect(!box.active).toBe(isOff);
  }
});

test('strokes of one touch add up where a row says so, and not from one touch to the next', async () => {
  for (const sums of [true, false]) {
    const { box, finger } = await openRoom([{ on: 'box', do: 'up', way: 100, sums, runs: [hide('box')] }]);
    await finger([0, 0], [0, 60]);
    await finger([0, 0], [0, 60]);
    expect(box.active).toBe(true);
    // Upwards this makes 60 and 50, together 110 of the 100 needed, though the finger ends only 70
    // above its start. The two touches before it would have made 120, had they been added up.
    await finger([0, 0], [0, 60], [0, 20], [0, 70]);
    expect(box.active).toBe(!sums);
  }
});

test('what is pushed stays where it was left, and the next push goes on from there', async () => {
  const { box, finger } = await openRoom([{ on: 'box', do: 'slide', way: 160, runs: [hide('box')] }]);
  const { x } = box;
  await finger([0, 0], [40, 0], [90, 0]);
  expect(box.x).toBeGreaterThan(x + 60);
  expect(box.active).toBe(true);
  // Neither push reaches 160 alone; 90 and 120 together do.
  await finger([0, 0], [60, 0], [120, 0]);
  expect(box.active).toBe(false);
});

test('a right gesture that comes too early makes tremble what comes first, with a word; a wrong one does not', async () => {
  // `hit` accepts every place, so any letting go is a right drop and only `open` is missing. The
  // cup gives `open`, which makes it the thing that has to tremble.
  const { g, level, box, finger } = await openRoom([
    { on: 'box', do: 'drop', onto: '1_touchShowNode', hit: () => true, needs: ['open'] },
    { on: 'box', do: 'up', seen: ['cup'] },
    { on: '1_touchShowNode', do: 'double', done: 'open' },
  ]);
  const said: string[] = [];
  const urged: (string | undefined)[] = [];
  const { urge } = level;
  level.urge = (first, steps) => {
    urged.push(first?.key);
    // The original still runs, with the level as its `this`, so that the trembling can be observed
    // below.
    urge.call(level, first, steps);
  };
  level.say = (line) => said.push(line);
  level.texts = { title: '', task: '', tips: [], answer: '', lines: { 'open?': ['严丽', '先开'] } };
  const { angle } = box;
  await finger([0, 0], [0, -20], [0, -40]);
  expect(urged).toEqual(['1_touchShowNode']);
  await finger([0, 0]);
  expect(urged).toHaveLength(1);
  level.urge(box, ['open']);
  await g.run(0.1);
  expect(box.angle).not.toBe(angle);
  await g.run(1);
  expect([box.angle, said]).toEqual([angle, ['open?']]);
});

test('a trembling finger taps, on things as on the picture around them', async () => {
  const { g, level, box, map, finger } = await openRoom([{ on: 'box', again: true, runs: [bump] }]);
  const { x } = map;
  await finger([0, 0], [6, 0], [9, 0]);
  expect(box.data.bumps).toBe(1);
  // The spy only counts; the method itself still runs.
  const misses = vi.spyOn(level as FindLevel, 'showMinTime');
  await finger([0, 200], [6, 200], [9, 200]);
  expect([misses.mock.calls.length, map.x]).toEqual([1, x]);
  expect(g.errors).toEqual([]);
});

// Where the picture cannot follow, the drag is taken for a tap and bumps the box; where it can,
// the box merely nods.
test.each([
  ['upwards, where the picture has no room', [0, 120], 1, false],
  ['to the side, where it comes along', [120, 0], 0, true],
] as const)('who drags what is only tapped %s', async (_, way, bumps, nods) => {
  const { g, box, finger } = await openRoom([{ on: 'box', again: true, runs: [bump] }]);
  await finger([0, 0], [way[0] / 2, way[1] / 2], way);
  expect(box.data.bumps ?? 0).toBe(bumps);
  expect(await nodded(g, box)).toBe(nods);
});

test('nothing that is searched for is found by dragging, nor does it nod to those who look round', async () => {
  const { g, level, box, finger } = await openRoom([{ on: 'box', find: '1' }]);
  await finger([0, 0], [60, 0], [120, 0]);
  expect(await nodded(g, box)).toBe(false);
  await finger([0, 0], [0, 60], [0, 120]);
  // Asked anew each time. Should the mark be missing, the result is undefined and neither
  // expectation holds.
  const isFound = () => level.find('answerLayoutNode')?.find('found')?.active;
  await g.run(1);
  expect(isFound()).toBe(false);
  await finger([0, 0]);
  await g.run(1);
  expect(isFound()).toBe(true);
});

test.each([
  ['the lid is put on the box by carrying the box to it', {}, [], 1],
  ['not before its time', { needs: ['open'] }, [], 0],
  ['nor where another row tells of the box on the lid', {}, [{ on: 'box', do: 'drop', onto: 'lid', again: true }], 0],
] as const)('%s', async (_, more, others, bumps) => {
  const { g, level, box, finger } = await openRoom([
    { on: 'lid', do: 'drop', onto: 'box', uses: true, runs: [bump], ...more },
    { on: 'box', do: 'drop', onto: '1_touchShowNode' },
    ...others,
  ]);
  const lid = level.find('lid') as Node;
  const [home, first] = [box.position, lid.position];
  // The lid lies 150 to the right of the box, so after 130 it is 20 beside it. With the box home
  // again, the lid must lie 20 beside it there, which is 130 to the left of its old place. The lid
  // counts in the picture's units, hence the division by the scale; without a bump it must not
  // have moved.
  await finger([0, 0], [60, 0], [130, 0]);
  expect([box.data.bumps ?? 0, box.position]).toEqual([bumps, home]);
  // It lies on the box as the box has lain under it.
  expect(Math.round(lid.x - first.x)).toBe(bumps && Math.round(-130 / (box.parent?.scaleX ?? 1)));
  expect(g.errors).toEqual([]);
});
