/** A wedding on the river lawn: the bouquet flies, and everybody returns it. */
import {
  at,
  bulbs,
  bundle,
  C,
  cakeTier,
  card,
  cel,
  cloud,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  guest,
  INK,
  LOOKS,
  line,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  prop,
  rigOf,
  roundRect,
  stack,
  stallRoof,
  table,
  tree,
} from '../../../../kit/index.ts';
import { STOPS } from './staging.ts';
import texts from './texts.ts';

/**
 * The glasses are placed after the disc, so they stand on it and hide part of its rim. Guest 14
 * holds this up in one hand. It has to be declared before GUESTS, which reads it as soon as the
 * module loads.
 */
const tray = stack(cel(ellipse(0, 0, 52, 12), '#D8D3E6'), at(onFeet(prop('clinking-glasses', 64)), 0, 2));
/**
 * Moves a held thing up or down against the hand and leaves x alone. In these drawings y grows
 * downwards, so a negative number lifts it: the net and the badminton racket go up by 40, the
 * balloon by 110.
 */
const flag = (thing: Drawing, y = 0) => at(thing, 0, y);
/** What each of them does with it, and what lay there for it. */
const GUESTS: Readonly<Record<number, readonly [look: PersonOptions, thing: string]>> = {
  1: [
    {
      hair: 'crew',
      outfit: 'suit',
      wears: [['headband', '#E0453A']],
      mood: 'angry',
      side: 'right',
      pose: 'trip',
      tilt: 16,
    },
    'soccer-ball',
  ],
  2: [
    {
      age: 'child',
      hair: 'fringe',
      outfit: 'dungarees',
      mood: 'laugh',
      armsDo: ['up', 'cheer'],
      holds: [undefined, flag(prop('net-with-handle', 130), -40)],
    },
    'butterfly',
  ],
  3: [
    {
      sex: 'f',
      hair: 'bob',
      outfit: 'dress',
      colour: '#9B78F0',
      mood: 'doubt',
      pose: 'squat',
      armsDo: [undefined, 'up'],
      holds: [undefined, at(prop('umbrella', 190), -40, -70)],
    },
    'cloud-with-rain',
  ],
  4: [
    {
      as: 'farmer',
      skin: 'tan',
      wears: ['strawHat', 'bowTie'],
      mood: 'scared',
      pose: 'hug',
      hugs: prop('watermelon', 150),
    },
    'kitchen-knife',
  ],
  5: [
    {
      sex: 'f',
      hair: 'tail',
      outfit: 'sport',
      colour: '#5CC94C',
      mood: 'angry',
      side: 'left',
      pose: 'run',
      armsDo: [undefined, 'up'],
      holds: [undefined, flag(prop('badminton', 120), -40)],
    },
    'feather',
  ],
  7: [
    {
      age: 'child',
      hair: 'spiky',
      outfit: 'suit',
      wears: ['bowTie'],
      mood: 'scared',
      armsDo: ['cover', 'up'],
      legsDo: ['run', 'run'],
      holds: [undefined, flag(prop('balloon', 190), -110)],
    },
    'yarn',
  ],
  8: [
    {
      hair: 'curly',
      outfit: 'checked',
      wears: ['beard'],
      mood: 'calm',
      pose: 'stoop',
      holds: [undefined, prop('camera', 110)],
    },
    'eggplant',
  ],
  9: [
    {
      hair: 'mohawk',
      hairColour: 'red',
      outfit: 'waiter',
      wears: ['sunglasses'],
      mood: 'smug',
      pose: 'hug',
      hugs: prop('drum', 150),
    },
    'chopsticks',
  ],
  10: [
    {
      as: 'cook',
      weight: 0.7,
      mood: 'shock',
      pose: 'hold',
      holds: [undefined, at(onFeet(prop('birthday-cake', 120)), 0, 10)],
    },
    'strawberry',
  ],
  11: [
    {
      sex: 'f',
      hair: 'bun',
      outfit: 'flowered',
      mood: 'doubt',
      pose: 'hug',
      hugs: at(bundle({ mood: 'laugh' }), 0, 0),
    },
    'baby-bottle',
  ],
  12: [
    {
      sex: 'f',
      hair: 'wavy',
      hairColour: 'chestnut',
      outfit: 'gown',
      colour: '#FFB7CC',
      mood: 'angry',
      armsDo: ['hips', 'cheer'],
      holds: [undefined, prop('high-heeled-shoe', 100)],
    },
    'footprints',
  ],
  13: [{ ...LOOKS.zhongLi, wears: ['strawHat'], mood: 'wink', pose: 'bow' }, 'sun'],
  14: [
    {
      sex: 'f',
      hair: 'twin',
      outfit: 'waiter',
      mood: 'shy',
      side: 'right',
      armsDo: [undefined, 'up'],
      holds: [undefined, at(tray, 0, -10)],
    },
    'clinking-glasses',
  ],
};
/** Behind every chair hides somebody under a napkin: one sees that nobody wants it, and not who it is. */
const NAPKINS = ['#FFF6E3', '#FFC2CF', '#BFE3FF', '#FFE29A', '#D8C8F5'];
/**
 * The napkin reaches from -392 down to -200 and the back of the chair begins at -270, so once the
 * seat is laid over it only the upper part with the eyes looks out. Colours go round in fives by
 * id: 1 and 6 get the same pink, 5 and 10 the first cream. The eyes must stay above -270, or the
 * chair covers them.
 */
const hiding = (id: number) => {
  // Odd ids look right and even ids left, so that neighbouring numbers do not stare the same way.
  // The pupil is 9 wide from its middle, and 6 + 9 = 15 stays within the 21 of the white; a shift
  // of more than 12 would push it over the edge.
  const side = id % 2 ? 6 : -6;
  return stack(
    cel('M-84,-200Q-96,-290 -66,-342Q-40,-392 0,-392T66,-342Q96,-290 84,-200z', NAPKINS[id % 5] ?? '', {
      line: 7,
      inside: line('M-62,-240Q-70,-290 -52,-340M62,-240Q70,-290 52,-340', '#C9B8C6', 5),
    }),
    [-28, 28].map((x) =>
      stack(cel(ellipse(x, -318, 21, 24), '#FFFFFF', { line: 6 }), fill(ellipse(x + side, -312, 9, 11), INK)),
    ),
  );
};
/** They hold on to its back. */
const fingers = [-58, 58].map((x) => cel(ellipse(x, -262, 19, 16), '#FFD9B8', { line: 6 }));
/** Everybody has jumped up from a chair, and left on it what goes with the rest. */
const seat = stack(
  fill(ellipse(0, 2, 104, 16), '#3D2436', { opacity: 0.18 }),
  line('M-62,-104L-74,0M62,-104L74,0', INK, 22),
  line('M-62,-104L-74,0M62,-104L74,0', '#FFFFFF', 11),
  cel('M-72,-112V-232Q-72,-270 0,-270Q72,-270 72,-232V-112z', '#FFFFFF', { line: 7, shade: '#E8DDEE' }),
  cel(roundRect(-92, -128, 184, 36, 16), '#FFD3E0', { line: 7 }),
);
/**
 * The order makes the hiding place: napkin first, chair over it, then the fingers over the top of
 * the back, and last what lies on the seat. Everything that varies comes from remainders of the
 * id, so a chair looks the same on each load. For 7 the thing stands at x 14 and is turned by -6,
 * a wine glass lies to the right, the napkin is light blue and the whole chair is turned by 3. Ids
 * divisible by 3 get no extra. The size is the third value in STOPS, or 0.5 where there is none.
 */
const gap = (thing: string, id: number) =>
  at(
    stack(
      hiding(id),
      seat,
      fingers,
      at(onFeet(fit(prop(thing, 150), 126, 126)), id % 2 ? 14 : -8, -112, { turn: [-9, 7, 12, -6][id % 4] }),
      id % 3 === 1 && prop('wine-glass', 70, { x: 118, y: -18, turn: 82 }),
      id % 3 === 2 && prop('party-popper', 70, { x: -122, y: -24 }),
    ),
    0,
    0,
    { scale: STOPS[id]?.[2] ?? 0.5, turn: [5, -4, -7, 3][id % 4] },
  );
/**
 * Guest 6 is no person and so has no entry in GUESTS. This one drawing serves both as his small
 * picture and as the bouncing figure; the dog under the table in 'caught' is drawn separately,
 * without the tulip.
 */
const dog = stack(onFeet(prop('dog', 230)), prop('tulip', 110, { x: -104, y: -120, turn: -70 }));
/**
 * Only the figure seen from behind spreads these looks. Portrait 19 spells out its own, so a
 * change of hair here does not reach it.
 */
const bride: PersonOptions = { as: 'bride', sex: 'f', hair: 'long' };
/**
 * Portrait 29 likewise has its own looks. The top hat is a picture of its own and no part of these
 * options.
 */
const groom: PersonOptions = { as: 'groom', hair: 'short', hairColour: 'black' };

/**
 * Painted from back to front, and the overlaps matter: the river starts at -470 and covers the
 * lower part of the sun, and the grass starts at -420 and covers the lower edge of the river. The
 * four bands of lighter and darker green are 240 apart and 120 high, so plain grass shows between
 * them. The table comes after the stall roof and thus stands in front of it. The outer edges, -500
 * to 500 and -700 to 700, are the same as the frame given to 'wall' below.
 */
const lawn = stack(
  fill('M-500,-700H500V-430H-500z', '#FFB98A'),
  fill(ellipse(-150, -452, 74), '#FFE9A8'),
  at(cloud('#FFD9C0'), 60, -520, { scale: 1.2 }),
  fill('M-500,-470H500V-410H-500z', '#7FA8D8'),
  line('M-420,-446h90M-120,-440h130M180,-448h100', '#FFFFFF', 5),
  fill('M-500,-420H500V700H-500z', '#9BCF72'),
  [-300, -60, 180, 420].map((y, i) =>
    fill(path`M-500,${y}Q0,${y - 70} 500,${y}V${y + 120}Q0,${y + 50} -500,${y + 120}z`, i % 2 ? '#8CC466' : '#A8D880'),
  ),
  at(tree({ size: 0.8 }), -330, -404),
  at(stallRoof({ width: 330, height: 210 }), 208, -390, { scale: 0.9 }),
  at(table({ width: 260 }), 208, -396, { scale: 0.6 }),
  at(bulbs(760, 50), 0, -350),
);
/** Whoever has gone under the table. */
const under = (look: PersonOptions, x: number, side: number) =>
  at(
    person({ ...look, mood: 'scared', look: side, pose: 'squat', armsDo: ['cheeks', 'cheeks'], shadow: false }),
    x,
    1276,
    { scale: 0.72 },
  );

/**
 * Each entry of GUESTS yields three pictures: 3, for example, gives '3' as the small figure, 'on3'
 * as the named guest and 'clue3' as the chair. The dog's three are added by hand after the spread,
 * so nothing there may use key 6. Object.entries hands out ids as strings, hence Number(id) before
 * gap takes remainders. index.ts refers to 'bouquet', 'caught', 19 and 29 by name, so rename them
 * in both places. In 'caught' the tablecloth is drawn last, because it has to hang over those who
 * squat beneath.
 */
export default pictures('f23253', {
  wall: framed(lawn, -500, -700, 1000, 1400),
  bouquet: prop('bouquet', 210, { turn: -24 }),
  bride: guest('新娘', { ...bride, back: true, armsDo: ['cheer', undefined], shadow: false }),
  veil: stack(
    cel('M-74,-56C-70,-130 70,-130 74,-56C96,40 104,150 112,290H-112C-104,150 -96,40 -74,-56z', '#FFFFFF', {
      inside: line('M-40,-80Q-56,80 -66,290M0,-100V290M40,-80Q56,80 66,290', '#DCD3E6', 5),
    }),
    [-62, -32, 0, 32, 62].map((x) =>
      prop(x % 64 ? 'cherry-blossom' : 'hibiscus', 48, { x, y: -92 + Math.abs(x) * 0.42 }),
    ),
  ),
  // So that one sees from behind who he is.
  topHat: stack(
    cel('M-62,0L-68,-96Q0,-112 68,-96L62,0z', '#3B3556', { inside: fill('M-70,-28H70V-2H-70z', '#FF86AE') }),
    cel(ellipse(0, 2, 104, 17), '#3B3556'),
  ),
  host: guest('司仪', {
    outfit: 'tang',
    hair: 'fringe',
    mood: 'calm',
    pose: 'hold',
    holds: [undefined, at(note(['贺词'], { width: 90, height: 100 }), 0, -30)],
  }),
  petalGirl: guest('花童', {
    age: 'child',
    sex: 'f',
    hair: 'bob',
    hairColour: 'blonde',
    outfit: 'dress',
    colour: '#FFD95E',
    mood: 'laugh',
    look: -1,
    pose: 'hold',
    holds: [undefined, prop('basket', 110, { y: 20 })],
  }),
  groom: guest('新郎', { ...groom, back: true, armsDo: ['hips', undefined], shadow: false }),
  19: portrait({ as: 'bride', mood: 'laugh', look: 1 }),
  29: portrait({ as: 'groom', mood: 'shy', look: -1 }),
  ...Object.fromEntries(
    Object.entries(GUESTS).flatMap(([id, [look, thing]]) => [
      [id, at(person({ ...look, shadow: false }), 0, 0, { scale: 0.4 })],
      [`on${id}`, guest(texts.names?.[id] ?? '', look)],
      [`clue${id}`, gap(thing, Number(id))],
    ]),
  ),
  6: at(dog, 0, 0, { scale: 0.5 }),
  on6: rigOf(dog, { idle: 'bounce' }),
  clue6: gap('cat', 6),
  banner: card.plain(
    card.ground('rays', '#8CCB6E'),
    [
      person({ sex: 'f', hair: 'bob', mood: 'scared', look: 1, armsDo: ['cover', 'up'] }),
      36,
      262,
      { scale: 0.56, turn: -14 },
    ],
    [
      person({ hair: 'curly', hairColour: 'red', mood: 'scared', look: -1, armsDo: ['up', 'cover'], colour: C.purple }),
      266,
      262,
      { scale: 0.56, turn: 14 },
    ],
    [person({ hair: 'spiky', mood: 'shock', pose: 'ears', colour: C.blue }), 151, 316, { scale: 0.56 }],
    [prop('bouquet', 104), 151, 44, { turn: 24 }],
  ),

  /** Everybody else has gone under the table. */
  caught: ownScreen(
    gradient(['#FF9F7A', '#FFD9A0']),
    fill(ellipse(500, 720, 250), '#FFF0B8'),
    fill('M0,860H1000V1750H0z', '#9BCF72'),
    line('M0,860H1000', '#6FA552', 8),
    at(bulbs(800, 60), 500, 500),
    at(cakeTier(180, 110, '#FFFFFF', '#FFB7CB'), 236, 936),
    at(cakeTier(120, 80, '#FFD9E6'), 236, 826),
    at(onFeet(prop('clinking-glasses', 110)), 716, 944),
    // A balloon does not fit under a table.
    line('M822,940Q832,860 820,794', INK, 5),
    prop('balloon', 190, { x: 806, y: 712 }),
    fill('M90,960H910V1262H90z', '#6B4A5E'),
    [148, 852].map((x) => cel(roundRect(x - 20, 960, 40, 316, 6), '#B5713F')),
    // They look at the flowers, not at her.
    under({ as: 'farmer', skin: 'tan', wears: ['strawHat', 'bowTie'] }, 222, 1),
    at(onFeet(prop('dog', 140)), 350, 1290),
    under({ as: 'cook', weight: 0.7 }, 786, -1),
    under({ age: 'child', hair: 'spiky', outfit: 'suit', wears: ['bowTie'] }, 676, -1),
    cel('M60,930H940V1040q-44,44 -88,0t-88,0t-88,0t-88,0t-88,0t-88,0t-88,0t-88,0t-88,0t-88,0z', '#FFD3E0', {
      line: 7,
      shade: '#F2B3C8',
    }),
  ),
  /** She has wanted it all along. */
  maid: guest('端盘妹', {
    sex: 'f',
    hair: 'twin',
    outfit: 'waiter',
    mood: 'love',
    pose: 'hug',
    hugs: at(prop('bouquet', 150, { turn: 40 }), 0, -8),
    shadow: false,
  }),
});
