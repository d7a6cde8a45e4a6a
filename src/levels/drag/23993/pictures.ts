/** The den under the stairs of the lane: the poorest boy receives the detective, and the street walks over their heads. */
import {
  at,
  basin,
  C,
  card,
  carton,
  cel,
  changing,
  coin,
  dirty,
  drawer,
  dyed,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';
import { staircase } from './stairPictures.ts';

const lensed = prop('magnifying-glass-tilted-left', 100);
/**
 * Colours go by position and start again after six, so a seventh ball would be blue like the
 * first. The modulo keeps the index within the list; `?? C.red` only settles the type of an
 * indexed read. The glint has a fixed size and offset, so it does not grow with `r`.
 */
const balls = (points: readonly (readonly [number, number])[], r = 10) =>
  points.map(([x, y], i) =>
    cel(ellipse(x, y, r), [C.blue, C.red, C.green, C.yellow, C.purple, C.orange][i % 6] ?? C.red, {
      line: 2.5,
      inside: fill(ellipse(x - 3, y - 3, 3), '#FFFFFF'),
    }),
  );
/**
 * One flag switches both the outline and what goes with it. The coins sit at y -74 to -84, just
 * above the full sock's cuff at -70, and come after it in the stack so that they lie over its
 * edge. If the cuff moves, the coins have to move too.
 */
const sock = (full: boolean) =>
  stack(
    at(
      cel(
        full
          ? 'M-26,-70H22L30,10Q60,10 66,40Q40,64 -10,56Q-44,50 -36,10z'
          : 'M-20,-60H14L16,10Q40,12 44,32Q20,46 -14,40Q-28,36 -24,10z',
        '#8FB0D9',
        { inside: line('M-30,-52h60M-30,-36h62', '#FFFFFF', 7) },
      ),
      0,
      0,
    ),
    full
      ? [
          [-14, -78],
          [6, -84],
          [18, -74],
        ].map(([x = 0, y = 0]) => at(coin('', 26), x, y))
      : fill(ellipse(-2, 16, 12, 9), '#FBCBA6'),
  );
/**
 * The nine keys form a grid with 15 between centres: `i % 3` is the column, `Math.floor(i / 3)`
 * the row. Key 5 lands at x -31 + 2 * 15 = -1 and y -5 + 15 = 10. The outer centres are also 15
 * from the edges of the cream panel, so panel and grid have to be changed together.
 */
const safe = stack(
  cel(roundRect(-62, -62, 124, 116, 10), '#D9A066'),
  line('M-62,-30H62', '#B57F48', 5),
  cel(roundRect(-46, -20, 60, 60, 6), '#FFF6E3', { line: 3 }),
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) =>
    cel(ellipse(-31 + (i % 3) * 15, -5 + Math.floor(i / 3) * 15, 5), C.teal, { line: 2 }),
  ),
  cel(ellipse(36, 10, 14), C.yellow, { inside: line('M26,10h20M36,0v20', '#B07A1E', 4) }),
);
/**
 * `i` is the slip's place in the pile, 0 at the bottom. Each slip rises by 13 but is 44 high, so
 * it overlaps the one before, and the slips must be stacked in ascending order. The shift
 * alternates between -6 and 8 while the turn runs through -8, 1 and 10: slip 4 gets x -6, y -52,
 * turn 1. Six slips pass before a combination of shift and turn repeats.
 */
const iou = (i: number) =>
  at(
    stack(
      cel(roundRect(-34, -22, 68, 44, 3), '#FFF6E3', { line: 3 }),
      at(words('欠', 22, { colour: '#E8455E' }), -16, 0),
      line('M2,-8h24M2,2h24M2,12h16', '#B9AFC6', 3),
    ),
    (i % 2) * 14 - 6,
    -i * 13,
    { turn: (i % 3) * 9 - 8 },
  );
/**
 * Both outlines share one patchwork, an orange quarter and two seams that cross at the origin, so
 * a new outline has to stay centred there. For the empty bag `full && ...` hands `false` to
 * `stack` in place of the sweets.
 */
const beanBag = (full: boolean) =>
  stack(
    cel(
      full
        ? 'M-52,24C-70,-40 -20,-60 0,-46C30,-64 72,-30 52,24Q0,46 -52,24z'
        : 'M-44,20C-50,-14 -16,-24 0,-18C22,-26 50,-8 44,20Q0,34 -44,20z',
      '#E8705A',
      {
        inside: stack(
          fill('M-60,-60h60v60h-60z', '#F0A04A'),
          line('M0,-60V60M-70,0H70', '#B8453A', 4, { dash: '7 6' }),
        ),
      },
    ),
    full &&
      [
        [-20, -54],
        [10, -62],
        [34, -44],
      ].map(([x = 0, y = 0]) => prop('candy', 34, { x, y, line: 2.5 })),
  );
/**
 * The post starts at y 0 behind the board, whose lower edge is at 6, so no gap shows between them.
 * The chart climbs in four rises of 16, from y -8 to -72; the board ends at -78, so a fifth rise
 * would leave it.
 */
const board = (poor: boolean) =>
  stack(
    rod('M0,0V60', WOOD.rail, 6),
    cel(roundRect(-60, -78, 120, 84, 6), poor ? '#D9A066' : '#CFE6FF'),
    poor
      ? at(words('穷', 56), 0, -36)
      : [
          line('M-46,-8h18v-16h18v-16h18v-16h18v-16h14', '#2F57A6', 5),
          at(words('买', 26, { colour: '#E8455E' }), -32, -56),
          cel(ellipse(36, -14, 9), C.blue, { line: 2.5 }),
        ],
  );
/**
 * Read only by `shadow`, which spreads it and then sets `wears: []`; the override has to come
 * after the spread to drop the bandage. The colour is written out again in `guo`, `upset`, `begs`
 * and `king`, so a change here does not reach those four.
 */
const ragged: PersonOptions = { ...LOOKS.chengGuo, colour: '#B9A08E', wears: ['bandage'] };
/** Its foot is the origin. */
const CROWN = 'M-62,8L-74,-76L-36,-38L0,-92L36,-38L74,-76L62,8z';
/**
 * In `shadow` this goes into the same `silhouette` call as the sitting figure, so that boy and
 * crown come out as one shape in one colour.
 */
const crown = fill(CROWN, INK);
/**
 * Drawn round the origin, so it can be scaled in place: `glass` shows it at 1.3, a radius of 22.1,
 * and the closing scene at 1.6, a radius of 27.2.
 */
const marble = stack(cel(ellipse(0, 0, 17), '#4FB3F0', { line: 4 }), line('M-7,-7q9,-5 14,7', '#FFFFFF', 4));
/** A pile of exercise books, all of them new. */
const books = (count: number, width: number) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      cel(
        roundRect(-width / 2 + (i % 2) * 8 - 4, -(i + 1) * 24, width, 24, 4),
        [C.blue, C.red, C.green, C.yellow][i % 4] ?? C.blue,
        {
          line: 3.5,
          inside: fill(path`M${width / 2 - 16},-600h40v700h-40z`, '#FFF6E3'),
        },
      ),
    ),
  );

/**
 * The scene and the level rules refer to these keys by name, so a rename has to be made there too.
 * `guo`, `upset` and `begs` are one boy in three stages: the rules hide one picture and show the
 * next, so each is a complete figure. `changing` gets a pair for each id from 1 to 13, the first
 * state before the changed one, as in `sock(false), sock(true)`. From `estate` on, the pictures
 * belong to the closing scene.
 */
export default pictures('f23993', {
  bg: staircase(false),
  token: lensed,
  banner: card.plain(
    card.ground('plain', '#E0A85A'),
    [silhouette(head({ age: 'child', hair: 'crew' }), '#A8702E'), 226, 130, { scale: 0.8 }],
    [fill(CROWN, '#A8702E'), 226, 72, { scale: 0.72 }],
    [head({ ...LOOKS.chengGuo, mood: 'cry' }), 96, 116, { scale: 0.8 }],
    [basin(84), 178, 160],
  ),
  shadow: at(
    silhouette(stack(at(person({ ...ragged, wears: [], pose: 'sit' }), 0, 0), at(crown, 0, -276)), '#A8683A'),
    0,
    0,
    { scale: 1.04 },
  ),
  guo: live('chengGuo', {
    pose: 'sit',
    mood: 'cry',
    look: 1,
    colour: '#B9A08E',
    wears: ['bandage'],
    armsDo: [undefined, 'give'],
    holds: [undefined, at(basin(64), 0, 16)],
  }),
  drops: stack(
    cel('M-7,-46L0,-66L7,-46z', '#FFFFFF', { line: 3 }),
    cel(roundRect(-14, -46, 28, 46, 8), '#CFF3FF', { line: 3.5, inside: fill(roundRect(-20, -30, 40, 18, 0), C.blue) }),
  ),
  duan: live('duanAn', { side: 'left', pose: 'propose', mood: 'doubt' }),
  mum: live('yanLi', {
    side: 'right',
    pose: 'stoop',
    mood: 'doubt',
    armsDo: ['hips', { to: [112, 92] }],
  }),
  boss: live('boss', {
    pose: 'sit',
    mood: 'smug',
    look: -1,
    shadow: false,
    armsDo: ['crossed', 'crossed'],
  }),
  notice: note(['上楼', '一元'], { width: 104, height: 84 }),
  upset: live('chengGuo', { pose: 'scold', mood: 'angry', look: 1, colour: '#B9A08E', wears: ['bandage'] }),
  begs: live('chengGuo', {
    mood: 'sad',
    look: 1,
    colour: '#B9A08E',
    wears: ['bandage'],
    armsDo: ['hips', 'give'],
  }),
  glass: at(marble, 0, 0, { scale: 1.3 }),
  ...changing({
    1: [
      at(prop('backpack', 74), 0, 0, { turn: 14 }),
      stack(
        prop('backpack', 120),
        balls([
          [-40, 58],
          [-18, 64],
          [60, 50],
          [-58, 46],
          [4, -66],
          [20, -58],
        ]),
      ),
    ],
    2: [sock(false), sock(true)],
    3: [
      prop('candy', 56),
      stack(
        prop('savings-bank', 104),
        prop('candy', 44, { y: 12, line: 3 }),
        prop('candy', 30, { x: -54, y: 40, line: 3 }),
        prop('candy', 30, { x: 56, y: 40, line: 3 }),
      ),
    ],
    4: [
      stack(cel(roundRect(-24, -16, 48, 32, 6), '#FFFFFF'), fill(roundRect(0, -14, 22, 28, 4), C.blue)),
      stack(
        [C.green, C.pink, C.yellow].map((colour, i) =>
          dyed(prop(i === 1 ? 'sauropod' : 't-rex', 52, { x: -36 + i * 36, y: -34 }), colour),
        ),
        drawer({ width: 130 }),
      ),
    ],
    5: [at(dirty(carton({ width: 110 })), 0, 0), safe],
    6: [prop('notebook', 70), stack([0, 1, 2, 3, 4, 5].map(iou))],
    7: [beanBag(false), beanBag(true)],
    8: [
      stack(prop('jar', 80), prop('ant', 26, { y: 8, line: 2 })),
      stack(
        prop('jar', 80),
        [
          [-70, 24],
          [-44, 40],
          [44, 40],
          [70, 24],
        ].map(([x = 0, y = 0]) =>
          stack(prop('ant', 36, { x, y, line: 2.5 }), prop('military-helmet', 22, { x, y: y - 18, line: 2 })),
        ),
      ),
    ],
    9: [
      at(
        // Fallen in at the top, with its black patches and the seams between them.
        cel('M-52,12Q-54,-34 -24,-36Q-2,-18 26,-36Q54,-32 52,12Q0,32 -52,12z', '#F4F5FB', {
          inside: stack(
            line('M-14,-4L-30,-14M14,-4L32,-14M-9,12L-20,24M9,12L20,24M0,-12V-26', '#3D3550', 4),
            fill(
              'M0,-14L16,-4L10,12H-10L-16,-4zM-56,-20L-34,-24L-28,-10L-40,4L-56,2zM56,-20L34,-24L30,-10L40,4L56,2zM-30,20L-14,22L-12,34H-34zM30,20L14,22L12,34H34z',
              '#3D3550',
            ),
          ),
        }),
        0,
        0,
      ),
      stack(
        prop('soccer-ball', 100),
        [
          [-30, -40, 'star'],
          [30, -46, 'rainbow'],
          [44, 10, 'red-heart'],
          [-44, 20, 'smiling-face'],
          [4, 40, 'sun'],
        ].map(([x, y, name]) => prop(String(name), 34, { x: Number(x), y: Number(y), line: 3 })),
      ),
    ],
    10: [
      at(stack(prop('straight-ruler', 80, { turn: 45 }), line('M-6,-12l10,10l-10,8l10,8', INK, 4)), 0, 0),
      stack(
        [0, 1, 2].map((i) => prop('chocolate-bar', 74, { x: (i - 1) * 40, y: i % 2 ? -30 : 10 })),
        at(prop('straight-ruler', 120, { turn: 45 }), 0, 50),
      ),
    ],
    11: [
      at(dyed(prop('carrot', 70), '#C99A6A'), 0, 0, { turn: 44 }),
      stack(
        [-40, 4, 46].map((x, i) => prop('rabbit-face', 54, { x, y: i === 1 ? -34 : 0 })),
        prop('carrot', 48, { x: 4, y: 30 }),
      ),
    ],
    12: [
      stack(basin(84), cel(ellipse(0, -24, 32, 8), '#FFFFFF', { line: 2.5 })),
      stack(prop('shrimp', 74, { y: -66 }), prop('lobster', 66, { x: 36, y: -76, turn: 24 }), basin(100)),
    ],
    13: [board(true), board(false)],
  }),

  /** Every stair is a drawer. */
  estate: staircase(true),
  throne: stack(at(books(7, 60), -96, 0), at(books(7, 60), 96, 0), at(books(4, 150), 0, 0)),
  king: live('chengGuo', {
    pose: 'sit',
    mood: 'smug',
    look: 1,
    colour: '#B9A08E',
    wears: ['crown'],
    armsDo: ['hips', 'give'],
  }),
  broke: live('duanAn', { side: 'left', pose: 'propose', mood: 'sad' }),
  pocket: at(cel('M-16,0H16L22,44Q0,64 -22,44z', '#FFFFFF', { line: 3.5 }), 0, 0, { turn: -30 }),
  marble,
  // The whole lane lives on his stairs, each from another drawer.
  manager: live('boss', {
    side: 'left',
    pose: 'run',
    mood: 'laugh',
    armsDo: ['give', 'give'],
    holds: [undefined, coin('', 110)],
  }),
  rider: live('rider', {
    side: 'left',
    pose: 'sit',
    mood: 'happy',
    shadow: false,
    armsDo: ['give', 'give'],
    holds: [undefined, prop('racing-car', 90)],
  }),
});
