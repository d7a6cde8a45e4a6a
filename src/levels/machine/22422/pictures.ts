/** A pick-up rack by the river: no bridge far and wide, and the last customer has a rod. */
import {
  acting,
  at,
  bust,
  C,
  cel,
  effect,
  ellipse,
  fill,
  fishingRod,
  framed,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/** Three things an order, in the order of the texts. */
const comb = stack(
  ...Array.from({ length: 6 }, (_, i) => rod(path`M${-37.5 + i * 15},-40v32`, '#FF86AE', 6, { line: 5 })),
  cel(roundRect(-44, -54, 88, 24, 9), '#FF86AE', { line: 5 }),
);
/**
 * The position decides both picture name and order: entry i becomes picture i + 2, so `banana` is
 * 2 and `blowfish` is 28, and each run of three belongs to one order. Inserting or moving an entry
 * shifts everything after it. `comb` is a finished drawing among prop names, which is why the
 * export below checks for a string.
 */
const THINGS = [
  'banana',
  'ear-of-corn',
  'peanuts',
  'umbrella',
  'open-book',
  'scissors',
  'chair',
  'glasses',
  'jeans',
  'crescent-moon',
  'owl',
  'bat',
  'candle',
  'pencil',
  'lipstick',
  comb,
  'carpentry-saw',
  'gear',
  'compass',
  'syringe',
  'honeybee',
  'alarm-clock',
  'telephone',
  'bell',
  'cactus',
  'hedgehog',
  'blowfish',
];

/** All the goods see the hook behind him; he does not. Where their eyes are, and how far apart. */
const EYES: Readonly<Record<string, readonly [x: number, y: number, apart: number]>> = {
  banana: [2, -40, 20],
  'ear-of-corn': [4, -44, 20],
  peanuts: [4, -44, 20],
  umbrella: [0, -56, 24],
  'open-book': [0, -40, 36],
  scissors: [0, -50, 22],
  chair: [0, -66, 20],
  glasses: [0, -24, 40],
  jeans: [0, -66, 20],
  'crescent-moon': [6, -26, 20],
  candle: [0, -34, 18],
  pencil: [0, -44, 18],
  lipstick: [0, -28, 20],
  'carpentry-saw': [0, -44, 20],
  gear: [0, -44, 26],
  compass: [0, -22, 24],
  syringe: [0, -44, 18],
  'alarm-clock': [0, -28, 24],
  telephone: [0, -60, 22],
  bell: [0, -40, 24],
  cactus: [0, -50, 20],
};
/**
 * Puts a pair of eyes on a thing, half of `apart` to each side of x: `glasses` with [0, -24, 40]
 * gets them at -20 and 20, at height -24. The pupils are shifted right and down by the same amount
 * on both eyes, so all the goods look the same way.
 */
const stares = (name: string) => {
  // Things without an entry, such as `owl` or `bat`, fall back to zeros.
  const [x, y, apart] = EYES[name] ?? [0, 0, 0];
  // A distance of 0 means no eyes, and the empty list adds nothing to the stack.
  return apart
    ? [-1, 1].map((side) =>
        at(
          stack(cel(ellipse(0, 0, 9, 10), '#FFFFFF', { line: 3.5, shift: [0, 0] }), fill(ellipse(2.5, 3.5, 4.5), INK)),
          x + (side * apart) / 2,
          y,
        ),
      )
    : [];
};

/** Boards of the rack, as the scene counts them from above. */
const BOARDS = [571, 689, 807, 925];
/**
 * Shared by the rack and the delivery box so that they match; their darker shade is written out in
 * both places.
 */
const BLUE = '#3E9BE0';
/** All of it rides along: a delivery box as high as a house, on two struts. */
const rack = stack(
  [-1, 1].map((side) => rod(path`M${510 + side * 190},980L${510 + side * 84},1190`, '#4A4560', 18, { line: 6 })),
  cel(roundRect(114, 330, 772, 664, 40), BLUE, {
    inside: fill(roundRect(114, 950, 772, 60, 0), '#2B7CBC'),
  }),
  fill(roundRect(146, 360, 708, 580, 14), '#FFF1D6'),
  ...BOARDS.map((y) => cel(roundRect(142, y, 716, 15, 5), '#8CCBF5', { line: 5 })),
);

/** A scooter from the front: its box is the tray of the game. */
const scooter = stack(
  rod('M-150,-190H150', '#4A4560', 14, { line: 6 }),
  [-1, 1].map((side) =>
    stack(
      line(path`M${side * 128},-196l${side * 22},-44`, INK, 9),
      cel(ellipse(side * 158, -252, 24, 17), '#BFE3F5', { line: 6 }),
    ),
  ),
  cel(roundRect(-24, -66, 48, 82, 22), '#4A4560'),
  cel('M-74,-170H74L62,-60Q50,-22 0,-22Q-50,-22 -62,-60z', C.yellow),
  cel(ellipse(0, -72, 26), '#FFF6D0'),
);
/**
 * The origin is the middle of the bottom edge and the box rises to -150. In `parked` it is painted
 * after the cat, so it hides the cat's lower part and the cat looks out of it.
 */
const box = stack(
  cel(roundRect(-118, -150, 236, 150, 14), BLUE),
  fill(roundRect(-100, -132, 200, 20, 10), '#2B7CBC'),
  at(words('马上到', 60, { colour: '#FFFFFF' }), 0, -58),
);

/**
 * Goes both to the figure and to `fishingRod`, so that the rod is worked out for the very pose
 * that holds it.
 */
const ANGLER: PersonOptions = {
  ...LOOKS.zhongLi,
  mood: 'shock',
  look: -1,
  armsDo: [{ to: [-74, 216] }, { to: [-40, 176] }],
};
/**
 * The same person as she waits in the background; here too the rod and the figure have to share
 * one set of options.
 */
const WAITS: PersonOptions = {
  ...LOOKS.zhongLi,
  mood: 'doubt',
  look: -1,
  armsDo: [{ to: [-70, 190] }, 'hips'],
};
/**
 * Tip and end are the same point, so no thread hangs from the rod itself. The separate `line`
 * picture starts at that very 302,492 and brings thread and hook; move one and the other must
 * follow. `as const` keeps the pairs as tuples and `leftHand` as a literal type.
 */
const CAST = {
  at: [770, 862],
  scale: 0.82,
  hand: 'leftHand',
  tip: [302, 492],
  end: [302, 492],
  bare: true,
  thread: INK,
  bends: 0.9,
} as const;

/**
 * The deck is painted after the posts to cover their tops. Placed at 1216 and scaled by 1.1 in
 * `bg`, it reaches from about 1207 to 1231, so the feet at 1212 stand on it.
 */
const pier = stack(
  [-70, 70].map((x) => cel(roundRect(x - 9, 0, 18, 54, 4), '#7A5236')),
  cel(roundRect(-110, -8, 220, 22, 6), '#D9A066'),
);
/**
 * Extra pieces are laid over the same river view; called with none it gives the plain `river`
 * picture, so that and `bg` share their scenery.
 */
const river = (...more: ReturnType<typeof put>[]) =>
  scene(place('waterside.river', { size: 'full', time: 'day', without: ['willow', 'cat', 'boat'] }), ...more);

/**
 * In `bg` later pieces cover earlier ones: water, rack, pier, person, hook. Her position 784,1212
 * and scale 0.69 are given twice, to `fishingRod` and to `put`, and must agree or the rod leaves
 * her hand; likewise the thread's end 636,1020 is where the hook is put. All goods share one
 * frame, x -50 to 50 and y -96 to 4, so they stand on a common ground line. The comb borrows the
 * eyes of `gear`, at -13 and 13 and height -44, which lands on its spine between -54 and -30.
 */
export default pictures('f22422', {
  // The last customer waits in sight, with nothing but water round her.
  bg: river(
    // The river makes a bend towards us.
    put(
      stack(
        fill('M560,1034Q620,1080 628,1160Q640,1290 800,1300H1000V1000H560z', '#3F9FD0'),
        fill('M590,1020Q648,1074 652,1156Q666,1272 806,1280H1000V1000H590z', '#55B8E8'),
        line('M690,1120q16,-10 32,0t32,0M800,1262q14,-9 28,0t28,0M700,1180q12,-8 24,0', '#BFE9FA', 5),
      ),
      0,
      0,
    ),
    put(rack, 0, 0),
    put(pier, 776, 1216, { scale: 1.1 }),
    put(
      person({
        ...WAITS,
        shadow: false,
        holds: [
          fishingRod(WAITS, {
            at: [784, 1212],
            scale: 0.69,
            tip: [642, 952],
            end: [636, 1020],
            bare: true,
            thread: INK,
          }),
          undefined,
        ],
      }),
      784,
      1212,
      { scale: 0.69 },
    ),
    // Not for fish.
    put(rod('M0,0v26q0,26 -24,22q-18,-4 -15,-19', '#DDE3F0', 8, { line: 4 }), 636, 1020),
  ),
  rider: acting('rider', { armsDo: [{ to: [-132, 196] }, { to: [132, 196] }] }, { animation: 'idle', win: 'win' }),
  scooter,
  sk: effect('sparks'),
  ...Object.fromEntries(
    THINGS.map((name, i) => [
      i + 2,
      framed(
        typeof name === 'string'
          ? stack(at(onFeet(prop(name, 88, { shadow: false })), 0, 0), stares(name))
          : stack(name, stares('gear')),
        -50,
        -96,
        100,
        100,
      ),
    ]),
  ),
  river: river(),
  angler: live('zhongLi', { ...ANGLER, holds: [fishingRod(ANGLER, CAST), undefined] }),
  // She has him by the collar.
  caught: live('rider', {
    mood: 'happy',
    side: 'right',
    armsDo: [{ to: [112, 226] }, { to: [122, 214] }],
    legsDo: ['run', 'run'],
    holds: [undefined, prop('steaming-bowl', 130, { x: 24, y: -44 })],
    shadow: false,
  }),
  line: stack(
    line('M302,492L304,716', INK, 4),
    cel('M302,730L378,738L352,790z', C.purple, { line: 5 }),
    rod('M304,712v30q0,20 18,18q14,-2 12,-18', '#DDE3F0', 6, { line: 4 }),
  ),
  pier,
  parked: stack(scooter, at(stillCat('sit', { mood: 'shock' }), 0, -214, { scale: 1.25 }), at(box, 0, -150)),
  banner: poster(
    '#8FD3F5',
    'rays',
    [bust({ ...LOOKS.rider, mood: 'shock', look: 1 }, 30), 150, 192],
    [prop('owl', 92, { turn: -14 }), 120, 30],
    [prop('cactus', 78, { turn: 24 }), 252, 128],
    [prop('honeybee', 78, { flip: true }), 44, 128],
    [at(box, 0, 0, { scale: 1.1 }), 150, 320],
  ),
});
