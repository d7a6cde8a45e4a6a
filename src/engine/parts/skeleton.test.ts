/** How figures play: once with one end, looping, queued, held, hidden, and when something is missing. */
import { beforeEach, expect, test } from 'vitest';
import type { FigureData, PictureList } from '../art.ts';
import { Assets } from '../assets/Assets.ts';
import { has, node } from '../scene/prefab.ts';
import { type TestStage, testStage } from '../testStage.ts';
import { figure } from './prefabs.ts';
import { poseOf, Skeleton } from './Skeleton.ts';
import { Spot } from './Spot.ts';

/**
 * Worked numbers for the pose test: the hand lies 10 along an arm turned by 90 degrees, which
 * hangs at x 50 on a body at y 100, so at rest it stands at (50, 110). Tests that need more spread
 * this object into a new one instead of changing it, since it is shared.
 */
const BOY: FigureData = {
  width: 200,
  height: 400,
  bones: [
    { name: 'body', x: 0, y: 100 },
    { name: 'arm', parent: 'body', x: 50, y: 0, angle: 90 },
  ],
  slots: [
    { name: 'body', bone: 'body', picture: 'trunk' },
    { name: 'hand', bone: 'arm', picture: 'fist', x: 10 },
    { name: 'tear', bone: 'body', alpha: 0 },
  ],
  moves: {
    idle: { seconds: 1, bones: { body: [{ t: 0 }, { t: 0.5, y: 10, ease: 'linear' }, { t: 1 }] } },
    wave: {
      seconds: 0.5,
      bones: {
        arm: [
          { t: 0, ease: 'linear' },
          { t: 0.5, angle: -90, scaleX: 2 },
        ],
      },
      slots: {
        hand: [{ t: 0.25, picture: 'palm' }],
        tear: [
          { t: 0, alpha: 0 },
          { t: 0.5, alpha: 1 },
        ],
      },
    },
    still: { seconds: 0.2 },
  },
  first: 'idle',
};

let game: TestStage;
let log: string[];
let boy: Skeleton;

beforeEach(() => {
  game = testStage();
  log = [];
  boy = game.put(figure('boy', { figure: BOY })).get(Skeleton) as Skeleton;
  game.tick();
});

const note = (what: string) => () => void log.push(what);

// Each row gives the move, its time and, per slot from back to front, only the values to check;
// `{}` checks nothing. In `idle` at 0.75 the body is halfway down from 10, so it and the hand both
// gain 5. In `wave` at 0.25 the arm has turned to 45 degrees and stretched to 1.5, which puts the
// hand 15 from the joint; 'palm' shows already, because a picture key counts from its own moment.
test.each<[string, string | undefined, number, object[]]>([
  [
    'rest',
    undefined,
    0,
    [{ x: 0, y: 100, angle: 0, key: 'trunk' }, { x: 50, y: 110, angle: 90, key: 'fist' }, { alpha: 0 }],
  ],
  ['a bone moves what hangs on it', 'idle', 0.75, [{ y: 105 }, { x: 50, y: 115 }, {}]],
  [
    'turn, stretch, another picture and alpha between keys',
    'wave',
    0.25,
    [{}, { x: 50 + 15 * Math.SQRT1_2, angle: 45, scaleX: 1.5, key: 'palm' }, { alpha: 0.5 }],
  ],
  ['beyond the end the last key holds', 'wave', 9, [{}, { x: 70, y: 100, angle: 0 }, { alpha: 1 }]],
])('pose: %s', (_, move, t, expected) => {
  const pose = poseOf(BOY, move, t);
  expect(pose.map((one) => one.slot)).toEqual(['body', 'hand', 'tear']);
  expected.forEach((slot, i) => {
    for (const [key, value] of Object.entries(slot)) {
      const own = pose[i]?.[key as keyof (typeof pose)[0]];
      // Sines and cosines leave tiny remainders, so numbers are compared closely and not exactly.
      if (typeof value === 'number') expect(own, key).toBeCloseTo(value, 9);
      else expect(own, key).toBe(value);
    }
  });
});

test('a single play ends once; a loop turns without end', () => {
  expect(boy.move).toBe('idle');
  boy.play('wave', false, note('waved'));
  game.tick(29);
  expect(log).toEqual([]);
  // Runs far beyond the half second of `wave`, so a second call of the callback would show in the
  // log.
  game.run(2);
  expect(log).toEqual(['waved']);
  expect(boy.poses[1]).toMatchObject({ slot: 'hand', angle: 0 });
  boy.onLoop = (move) => log.push(`${move} turned`);
  boy.play('wave', true, note('never'));
  // In 1.6 seconds a loop of 0.5 turns at 0.5, 1 and 1.5: three calls of `onLoop`, and none of the
  // callback given to `play`.
  game.run(1.6);
  expect(log.slice(1)).toEqual(['wave turned', 'wave turned', 'wave turned']);
});

test('a new move replaces the old one and its end; queued moves follow, from a loop after its turn', () => {
  boy.play('wave', false, note('first'));
  game.run(0.3);
  boy.play('wave', false, () => {
    log.push('second');
    boy.queue('still', false, note('after the callback'));
  });
  // At 0.4 the first play would be over, had it gone on; the second, begun anew, still lacks 0.1.
  game.run(0.4);
  expect(log).toEqual([]);
  // The second ends at 0.5, and `still`, queued inside its callback, follows at once and ends at
  // 0.7, within the 0.8 run by now.
  game.run(0.4);
  expect(log).toEqual(['second', 'after the callback']);
  boy.play('wave', true);
  boy.queue('still', false, note('still'));
  boy.queue('idle', true);
  // The loop gives way at the end of its turn at 0.5, not when `still` is queued; `still` then
  // lasts until 0.7 and hands over to `idle`.
  game.run(0.6);
  expect([boy.move, log.length]).toEqual(['still', 2]);
  game.run(0.15);
  expect([boy.move, log.length]).toEqual(['idle', 3]);
  // A `play` inside the callback wins over what was queued before: `idle` must not take the place
  // of `wave`.
  boy.play('still', false, () => boy.play('wave'));
  boy.queue('idle');
  game.run(0.3);
  expect(boy.move).toBe('wave');
});

// The rows hold functions because `boy` is set only in `beforeEach`, after this table is built.
test.each<[string, (held: boolean) => object]>([
  ['time scale 0', (held) => Object.assign(boy, { timeScale: held ? 0 : 1 })],
  ['paused', (held) => Object.assign(boy, { paused: held })],
  ['hidden', (held) => Object.assign(boy.node, { active: !held })],
])('held: %s', (_, hold) => {
  boy.play('wave', false, note('waved'));
  game.run(0.25);
  hold(true);
  // Empties the dirty list in place and resets its entries, so that whatever stands in it later
  // was marked while the figure was held.
  game.stage.dirty.splice(0).map((one) => Object.assign(one, { changes: 0 }));
  game.run(3);
  expect(game.stage.dirty).toEqual([]);
  expect(log).toEqual([]);
  hold(false);
  // The remaining 0.25 fits into 0.3, but a whole `wave` would not: the move goes on from where it
  // was held.
  game.run(0.3);
  expect(log).toEqual(['waved']);
});

test('a move that the figure lacks completes in the next tick and leaves the figure as it was', () => {
  boy.play('wave', false, note('lost with its move'));
  boy.play('fly', false, note('flown'));
  boy.queue('still');
  // The callback of a missing move does not run inside `play` itself, so callers meet the same
  // order as with a move that exists.
  expect(log).toEqual([]);
  game.tick();
  expect([log, boy.move]).toEqual([['flown'], 'still']);
  boy.play('wave', false, note('lost with its move'));
  boy.play('fly', true, note('never'));
  game.run(1);
  // Asked for as a loop, the missing move calls nothing back, and `wave` stays the current move
  // though its callback is gone.
  expect([log, boy.move]).toEqual([['flown'], 'wave']);
  expect(game.faults.every((one) => one.includes("no move 'fly'") && one.includes('root/boy'))).toBe(true);
});

test('slots keep the alpha that the game gives them, attached nodes follow theirs', () => {
  boy.slot('tear').alpha = 1;
  boy.slot('hand').alpha = 0;
  boy.play('wave');
  game.run(0.3);
  // `wave` would have brought the tear to 0.6 by now; the alpha set through `slot` outranks both
  // the keys and the slot's own value.
  expect(boy.poses.map((one) => one.alpha)).toEqual([1, 0, 1]);
  const ring = game.put(node('ring'));
  boy.attach(ring, 'hand', { x: 5, angle: -90 });
  expect(ring.parent).toBe(boy.node);
  game.run(0.5);
  // The hand ends at x 70 with angle 0. The offset of 5 is added as it is, not doubled by the
  // arm's stretch of 2, and the angles add up to -90.
  expect([ring.x, ring.y, ring.angle]).toEqual([75, 100, -90]);
  boy.release(ring);
  boy.play('wave');
  game.run(0.2);
  // At 0.2 the hand is well away from its end position, so a ring still attached would have left
  // 75.
  expect(ring.x).toBe(75);
});

test('a figure loads by its source; moves asked for meanwhile wait for it, and complete when it is missing', async () => {
  const list = {
    folder: 'f1',
    pages: [],
    pictures: { fist: { width: 5 } },
    figures: { boy: BOY },
  } as unknown as PictureList;
  const source = {
    pictures: async (folder: string) => (folder === 'f1' ? list : Promise.reject(new Error(folder))),
    pages: async () => {},
    release: () => void log.push('released'),
    json: async () => ({}),
  };
  // Reports go into the same log as the callbacks, which lets the last check compare their order
  // too.
  game.stage.assets = new Assets(source, game.stage, (text) => log.push(text));
  // Loading takes several promise steps; each round lets the pending ones settle and then ticks,
  // so that the figure can take up what arrived.
  const settle = async () => {
    for (let i = 0; i < 5; i++) {
      await new Promise((resolve) => setImmediate(resolve));
      game.tick();
    }
  };
  const late = game.put(node('late', {}, [has(Skeleton, { first: 'still' })]));
  const other = late.get(Skeleton) as Skeleton;
  other.source = 'f1/boy';
  // Asked for before the figure is there, `wave` must outlast the loading and take precedence over
  // `first`.
  other.play('wave', false, note('waved'));
  await settle();
  await other.loading;
  expect([other.move, late.height, late.anchorY]).toEqual(['wave', 400, 0]);
  expect(other.poses[1]?.picture).toMatchObject({ folder: 'f1', name: 'fist' });
  game.run(0.5);
  other.source = 'f2/boy';
  other.play('wave', false, note('skipped'));
  await settle();
  // The callback runs even though the figure never came, so a game that waits for the end of a
  // move is not stuck.
  expect(log).toEqual([
    'waved',
    "no picture folder 'f2'",
    "no figure 'f2/boy', asked for by root/late",
    expect.stringContaining("no move 'wave'"),
    'skipped',
  ]);
});

test('parts change their look, and touch areas lie on them', () => {
  const head = (picture: string, look: number) => ({ name: picture, bone: 'body', picture, when: { head: look } });
  const two: FigureData = {
    ...BOY,
    slots: [head('cross', 0), head('glad', 1)],
    looks: { head: 2 },
    places: { head: [4, 300, 140, 150], pocket: [20, 200] },
  };
  const spot = (part: string) => node(part, {}, [has(Spot, { part })]);
  const girl = game.put(figure('girl', { figure: two }, spot('head'), spot('pocket')));
  game.tick();
  const body = girl.get(Skeleton) as Skeleton;
  const shown = () => poseOf(two, 'idle', 0, { head: body.lookOf('head') }).map(({ key }) => key);
  expect(shown()).toEqual(['cross', undefined]);
  body.wear('head');
  body.wear('head');
  // With two looks, numbered 0 and 1, the second `wear` stays at 1 and does not go round to 0.
  expect([shown(), body.lookOf('head')]).toEqual([[undefined, 'glad'], 1]);
  // A place without a size, like the pocket, gets an area of 84 by 84.
  expect(girl.children.map(({ x, y, width, height }) => [x, y, width, height])).toEqual([
    [4, 300, 140, 150],
    [20, 200, 84, 84],
  ]);
  // Held by its pocket and half as large: all of it hangs there, and is as easy to touch.
  const held = game.put(figure('held', { figure: two, by: 'pocket', scale: 0.5 }, spot('head'), spot('pocket')));
  game.tick();
  expect(held.get(Skeleton)?.poses[0]?.x).toBe(-20);
  // Positions are measured from the pocket: the head goes from (4, 300) to (-16, 100). At scale
  // 0.5 an area needs 168 to measure 84 outside the figure, so the head's 140 by 150 grows as
  // well.
  expect(held.children.map(({ x, y, width, height }) => [x, y, width, height])).toEqual([
    [-16, 100, 168, 168],
    [0, 0, 168, 168],
  ]);
  expect(held.anchorY).toBe(200 / two.height);
});
