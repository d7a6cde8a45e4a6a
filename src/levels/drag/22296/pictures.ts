/** The fair's stage from the conductor's place: half a circle of players, and one of them has a single note. */
import {
  at,
  bust,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  ownHands,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  small,
  stack,
  standIn,
  toCard,
  washboard,
  words,
} from '../../../../kit/index.ts';
import {
  BAND,
  baton,
  breathless,
  clappers,
  cymbal,
  drum,
  erhu,
  flute,
  gong,
  horn,
  lid,
  playing,
  stand,
  triangle,
  waiting,
  woodFish,
} from './bandPictures.ts';
import { dip, HAND, PLACES, STEPS } from './stage.ts';

/**
 * The loose things, one for each player in `BAND` plus 58 and 63. Twins have to be told apart
 * here: the second gong is smaller, the second horn patched and the second lid cracked.
 */
const PIECES: Readonly<Record<string, Drawing>> = {
  11: drum,
  14: erhu,
  17: flute,
  35: stack(at(cymbal, -26, 0, { turn: -14 }), at(cymbal, 30, 6, { turn: 14 })),
  38: horn(),
  '38b': horn(true),
  39: lid(),
  '39b': lid(true),
  46: woodFish,
  48: clappers,
  51: gong(120),
  '51b': gong(80),
  52: prop('bucket', 120),
  53: washboard(120),
  55: prop('bellhop-bell', 110),
  58: triangle(110),
  60: stand,
  61: prop('folding-hand-fan', 120),
  62: prop('teapot', 120),
  63: baton,
};

/** The upper edge of a step, from x to x, y down. */
const edge = (y: number, from: number, to: number, down = 0): string => {
  // Thirteen points make twelve equal pieces, enough for straight lines to pass for a curve.
  const points = Array.from({ length: 13 }, (_, i) => from + ((to - from) * i) / 12);
  // `y` counts up as in `STEPS` and is negated, then `dip` lowers the ends just as it does for
  // `PLACES`, so players and edge stay together. For the back step, 268, the middle is at -268.0
  // and x = -500 at -268 + 88 = -180.0.
  return points.map((x, i) => `${i ? 'L' : 'M'}${x.toFixed(1)},${(-y + dip(x) + down).toFixed(1)}`).join('');
};
/** Lanterns are lit: the light is for her alone. */
const PANELS = ['#7F6FB0', '#7464A6', '#7F6FB0', '#7464A6'];
/**
 * The two middle steps are broken by the aisle, 76 to each side; the first and the last run
 * through. `index` counts as in `STEPS`, from the back.
 */
const parts = (index: number): readonly (readonly [from: number, to: number])[] =>
  index === 1 || index === 2
    ? [
        [-500, -76],
        [76, 500],
      ]
    : [[-500, 500]];
/**
 * Each step is filled from its edge down to 640, so the next one has to be drawn over it: the
 * order of `STEPS`, back to front, is what leaves a strip of each showing.
 */
const steps = stack(
  STEPS.map(([y], i) =>
    stack(
      fill(`${edge(y, -500, 500)}V640H-500z`, PANELS[i] ?? '#7F6FB0'),
      line(`${edge(y, -500, 500, 44)}`, '#6A5A9C', 5),
    ),
  ),
);
/**
 * The stripes widen towards us with the carpet: half of one is 66 + y/25, about 58 at -196 and 71
 * at 134.
 */
const aisle = stack(
  cel('M-62,-262H62L82,232H-82z', '#D2433F', { inside: line('M-52,-270L-70,240M52,-270L70,240', '#F7D27A', 6) }),
  [-196, -130, -64, 2, 68, 134].map((y) => line(`M${-66 - y / 25},${y}H${66 + y / 25}`, '#A8323A', 5)),
);
const lantern = stack(
  line('M0,-60V-34M0,30V56', C.red, 6),
  cel(ellipse(0, 0, 38, 31), '#E8453C', {
    inside: line('M0,-40V40M-18,-40Q-30,0 -18,40M18,-40Q30,0 18,40', '#B92E35', 4),
  }),
  fill(roundRect(-15, -36, 30, 8, 3) + roundRect(-15, 28, 30, 8, 3), '#F7D27A'),
);
const sky = stack(
  fill('M-500,-640H500V640H-500z', gradient(['#3A3478', '#8E6FB0'], { end: 0.4 })),
  fill(ellipse(-250, -420, 70, 24) + ellipse(-200, -432, 50, 30) + ellipse(120, -400, 60, 20), '#FFFFFF', {
    opacity: 0.16,
  }),
);
const light = fill('M-50,-900H50L190,216Q0,270 -190,216z', '#FFF0A8', { opacity: 0.5 });
/**
 * The light falls on the steps but lies under the aisle, which keeps its red. The rails are left
 * out because the scene needs them in front of the players.
 */
const stage = stack(sky, steps, light, aisle);
/** Before the players' hips. */
const rails = stack(
  STEPS.map(([y], i) =>
    parts(i).map(([from, to]) =>
      stack(rod(edge(y, from, to, 6), '#B5533C', 17, { line: 5 }), line(edge(y, from, to, 2), '#E08A5E', 4)),
    ),
  ),
);
/**
 * Four sticks fan out from the bundle, and the outer ones lean lower: for x = 34 the tip is at
 * (54.4, -175.6), for x = 12 at (19.2, -188.8). Three fruits follow each stick as `t` grows.
 */
const haws = stack(
  rod('M0,0V-150', '#E0A765', 7, { line: 4 }),
  cel(roundRect(-24, -190, 48, 78, 18), '#F2C98E'),
  [-34, -12, 12, 34].map((x, i) =>
    stack(
      line(`M${x * 0.5},-150L${x * 1.6},${-196 + Math.abs(x) * 0.6}`, '#C98A54', 5),
      [0.5, 0.8, 1.1].map((t) =>
        cel(ellipse(x * (0.5 + t * 0.9), -154 - t * (38 - Math.abs(x) * 0.5), 10), i % 2 ? '#E0323C' : '#F0555A', {
          line: 3.5,
        }),
      ),
    ),
  ),
);
const CHILD: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'tang', pose: 'sit', shadow: false };
const wand = rod('M0,26V-62', '#DDE6F2', 7, { line: 4 });
const stool = stack(
  rod('M-36,-146L-58,0M36,-146L58,0M-50,-52H50', '#B5694A', 11),
  cel(roundRect(-56, -164, 112, 24, 9), '#E0A765'),
);
/** A year of practice, day by day. */
const calendar = stack(
  cel(roundRect(-34, -40, 68, 78, 4), '#FFFBEF', { line: 4, inside: fill('M-40,-44H40V-22H-40z', C.red) }),
  [0, 1, 2].map((r) => [0, 1, 2].map((c) => line(`M${-25 + c * 19},${-9 + r * 16}l5,6l8,-12`, '#2E9E5B', 4))),
);
/**
 * `more` is spread last and may replace anything in `CHILD`. The figure is raised by 76 to sit on
 * the stool, whose feet are at 0.
 */
const girl = (more: PersonOptions) => stack(stool, at(person({ ...CHILD, ...more }), 0, -76));
const ready = girl({
  face: { eyes: 'shut', mouth: 'small' },
  armsDo: [{ to: [-62, 150] }, { to: [66, 150] }],
  holds: [undefined, wand],
});
/**
 * Serves twice, as the girl's picture once she plays and, enlarged, in the middle of `breath`.
 */
const rings = girl({
  mood: 'calm',
  face: { eyes: 'shut', mouth: 'small' },
  armsDo: [{ to: [-66, 196] }, { to: [66, 136] }],
  holds: [at(triangle(92), 4, 46), at(wand, 0, 0, { turn: -62 })],
});
/**
 * For the girl alone; the players bring their own, smaller size from bandPictures.ts.
 */
const SIZE = 0.92;
/** As long as the picture is when the strip has gone. */
const sleeves = stack(
  [-1, 1].map((d) => at(cel('M-82,24H74L96,330H-150z', '#4A4468'), d * HAND[0], 0, { turn: d * -14, flip: d > 0 })),
);
/**
 * The hands are 392 apart, and moving everything left by 196 brings the second one, which holds
 * the baton, to the origin. That is the point the scene places at `HAND`; `breath` does the same
 * by hand.
 */
const hands = (held?: Drawing) =>
  at(stack(sleeves, ownHands({ colour: '#4A4468', apart: 2 * HAND[0], holds: [undefined, held] })), -HAND[0], 0);

/** Everybody at once: the whole board, dark but for her. */
const breath = ownScreen(
  at(
    stack(
      stage,
      fill('M-500,-900H500V900H-500z', '#2B2464', { opacity: 0.5 }),
      fill('M-90,-900H90L300,300Q0,380 -300,300z', '#FFF0A8', { opacity: 0.85 }),
      // Nobody is as large as she is now; who sits behind her is not seen.
      [...PLACES].map(
        ([id, [x, y]], i) => (Math.abs(x) > 200 || y > 200) && at(breathless(id, i, Math.sign(-x)), x, -y),
      ),
      [-1, 1].map((side) => STEPS.map(([y]) => rod(edge(y, side * 190, side * 500, 6), '#B5533C', 17, { line: 5 }))),
      rod(edge(STEPS[0]?.[0] ?? 0, -500, 500, 6), '#B5533C', 17, { line: 5 }),
      at(small(rings, 1), 0, 316, { scale: 1.6 }),
      at(words('叮', 40, { colour: C.red, line: 10, ink: '#FFFFFF' }), -178, -70),
      at(hands(baton), HAND[0], -HAND[1]),
    ),
    500,
    882,
  ),
);

/**
 * The names are a contract with scene.ts, which asks for `on` plus the id at each spot. A bare id
 * is the loose piece, and `clue` plus the id shows the player still waiting. 58 and 63 are not in
 * `BAND`, so theirs are written out below the generated ones. The banner is a section of `breath`.
 */
export default pictures('f22296', {
  wall: framed(stage, -500, -640, 1000, 1280),
  rails,
  lantern,
  haws: stack(at(small(bust({ as: 'farmer', mood: 'smug' }, 60), 0.5), 66, -62), at(haws, 0, 0, { scale: 0.94 })),
  calendar,
  breath,
  ...Object.fromEntries(Object.entries(PIECES).map(([id, thing]) => [id, standIn(thing, 118, 118)])),
  ...Object.fromEntries(
    Object.keys(BAND).flatMap((id) => [
      [`clue${id}`, waiting(id)],
      [`on${id}`, playing(id)],
    ]),
  ),
  clue58: small(ready, SIZE),
  on58: small(rings, SIZE),
  clue63: hands(),
  on63: hands(baton),
  banner: toCard(framed(breath, -310, -350, 620, 372)),
});
