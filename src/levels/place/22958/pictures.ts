/** A wood behind the house on a Sunday in May: he has never worked so hard for an hour of silence. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  cottage,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  place,
  prop,
  put,
  rigOf,
  rod,
  roll,
  roundRect,
  rubble,
  scene,
  sheets,
  stack,
  tooling,
  tree,
  words,
} from '../../../../kit/index.ts';
import { around, leaf } from './leafPictures.ts';

/**
 * Half the width of the hut: the walls stand at -150 and 150. Some lines in the felt, the roof and
 * the ribbon have 150 written out, so changing this alone would leave them behind.
 */
const S = 150;
/**
 * The dark line is 8 wider than the coloured one and shows as an edge of 4 on either side.
 */
const tube = (way: string, colour: string, width: number) =>
  stack(line(way, '#3D2436', width + 8), line(way, colour, width));
/**
 * All parts share one origin at floor level in the middle, so they fit when put at the same point.
 * Window and door keep clear of each other, -128 to -44 and 16 to 100, and the railing leaves its
 * gap from 4 to 112, where the door and the steps are.
 */
const PARTS: Readonly<Record<number, Drawing>> = {
  1: cel(path`M${-S - 30},-6H${S + 30}L${S + 6},36H${-S - 6}z`, '#8A6248'),
  21: stack([-130, -70, -10, 60, 124].map((x, i) => cel(ellipse(x, 14 + (i % 2) * 8, 24, 14), '#A9A3B8'))),
  22: cel(roundRect(-S - 10, -8, 2 * S + 20, 26, 5), '#C9C3D6'),
  23: stack(
    [-S, -50, 50, S].map((x) => tube(path`M${x},-4V-200`, '#8A5A3C', 19)),
    tube(path`M${-S},-200H${S}`, '#8A5A3C', 17),
  ),
  // It swells out of the walls on all sides.
  28: stack(
    [-1, 1].map((side) =>
      [-140, -100, -60, -22].map((y) => cel(ellipse(side * (S + 14), y, 20, 25), '#F7B6CB', { line: 5 })),
    ),
    cel(roundRect(-S - 6, -196, 2 * S + 12, 46, 18), '#F7B6CB', {
      inside: line('M-150,-172q15,-16 30,0t30,0t30,0t30,0t30,0t30,0t30,0t30,0t30,0t30,0', '#E08FA8', 5),
    }),
    [-20, 130].map((x) => cel(ellipse(x, -82, 15, 12), '#F7B6CB', { line: 4 })),
  ),
  // Up to a gap under the roof, where the lining shows.
  24: cel(roundRect(-S - 8, -158, 2 * S + 16, 152, 4), '#D9A066', {
    inside: line(Array.from({ length: 6 }, (_, i) => path`M-170,${-133 + i * 25}H170`).join(''), '#A8682E', 4),
  }),
  25: fill([-140, -50, 50, 140].flatMap((x) => [-180, -100, -24].map((y) => ellipse(x, y, 5))).join(''), '#57537A'),
  32: stack(
    cel(roundRect(-128, -150, 84, 74, 6), '#FFFFFF'),
    cel(roundRect(-118, -140, 64, 54, 3), '#BFE8F8', { line: 3.5 }),
    line('M-86,-140v54M-118,-113h64', '#FFFFFF', 6),
  ),
  33: stack(
    cel(roundRect(16, -156, 84, 150, 8), '#8A5A3C', { inside: line('M44,-160V0M72,-160V0', '#6B4228', 4) }),
    cel(ellipse(86, -76, 6), C.yellow, { line: 3 }),
  ),
  26: cel(path`M${-S - 40},-190L${-S + 40},-262H${S - 40}L${S + 40},-190z`, '#4F8FC4', {
    inside: line('M-120,-250L-150,-190M-40,-262L-50,-190M40,-262L50,-190M120,-250L150,-190', '#3D729F', 5),
  }),
  34: stack(
    rod('M-176,-62H4M112,-62H176', '#F2D29C', 9, { line: 4 }),
    [-170, -120, -70, -20, 128, 170].map((x) => cel(roundRect(x - 6, -72, 12, 76, 3), '#F2D29C', { line: 4 })),
  ),
  36: stack(cel(roundRect(4, -10, 108, 22, 4), '#C98A4E'), cel(roundRect(-8, 10, 132, 24, 4), '#C98A4E')),
  37: stack(
    Array.from({ length: 26 }, (_, i) => {
      // Three heights in turn, so that neighbouring leaves do not form a line: 0, 1 and 2 lie at
      // -206, -238 and -262.
      const row = i % 3;
      // The leaves go from -178 to 177 in steps of 14.2, the width of the roof. Their turn looks
      // random but is reckoned from i, so it is the same on every drawing: leaf 2 gets 130 + 106 %
      // 90, which is 146.
      return at(
        leaf(56, ['#3C9458', '#5DBB5F', '#2F7D4F', '#86CC5E'][i % 4] ?? ''),
        -178 + i * 14.2,
        [-206, -238, -262][row] ?? 0,
        { turn: 130 + ((i * 53) % 90), scale: 0.8 },
      );
    }),
  ),
  38: stack(
    rod('M-30,-90Q58,-50 150,-90', '#E8303F', 10, { line: 3.5 }),
    cel('M58,-72l-30,-18v36zM58,-72l30,-18v36z', '#E8303F'),
  ),
};
/**
 * Used twice, as card 22 and as the tool that shakes in chiselling, so a change shows in both.
 */
const chisel = at(
  stack(
    cel('M-9,0H9L13,40L-13,52z', '#D5DCEE', { inside: line('M-16,40L16,28', '#9AA3BC', 4) }),
    cel(roundRect(-12, -46, 24, 44, 8), '#D99A58'),
    cel(roundRect(-13, -10, 26, 12, 4), '#8A8FA8', { line: 4 }),
    cel(roundRect(-15, -54, 30, 13, 5), '#8A8FA8', { line: 4 }),
  ),
  0,
  0,
  { turn: 36 },
);
/**
 * Cards show the tool or the material and leave open what it becomes. Window, door and steps are
 * the parts themselves, centred, because they are drawn away from the origin.
 */
const CARDS: Readonly<Record<number, Drawing>> = {
  1: prop('shovel', 90),
  21: prop('pick', 90),
  22: chisel,
  23: prop('wood', 90),
  24: sheets('#D9A066'),
  25: stack(
    [-18, 0, 18].map((x) =>
      stack(
        rod(path`M${x},-26L${x + 4},34`, '#C9C3D6', 5, { line: 3 }),
        cel(ellipse(x, -28, 11, 5), '#C9C3D6', { line: 3 }),
      ),
    ),
  ),
  26: roll('#4F8FC4'),
  28: roll('#F2C9D6'),
  32: centred(PARTS[32] ?? stack()),
  33: centred(PARTS[33] ?? stack()),
  34: stack(
    rod('M-44,-20H44M-44,10H44', '#F2D29C', 6, { line: 3.5 }),
    [-36, 0, 36].map((x) => cel(roundRect(x - 6, -34, 12, 70, 3), '#F2D29C', { line: 3.5 })),
  ),
  36: centred(PARTS[36] ?? stack()),
  37: prop('herb', 84),
  38: prop('ribbon', 88),
};

/** As large as the gap allows. */
const LARGE = 1.16;
/**
 * Painted from back to front: the felt comes after the boards to swell over them, the nails after
 * the felt, and the leaves last, over the roof. The ribbon, 38, is left out, since the last scene
 * adds the cut one.
 */
const hut = stack([1, 21, 22, 23, 24, 28, 25, 32, 33, 26, 34, 36, 37].map((id) => PARTS[id] ?? stack()));
/**
 * Shared by all three pictures of him, the last scene and the banner included, so that he is
 * dressed alike.
 */
const HIM: PersonOptions = { hair: 'short', outfit: 'checked', wears: [['headband', '#FFFFFF']] };
/**
 * Mood, arms and scissors are added where she is drawn.
 */
const WIFE: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'apron' };
/**
 * The scale changes the size of the trees but not where they stand. The smallest has its foot
 * higher up, at 470 instead of 500, and so seems further away.
 */
const wood = (scale: number) => [
  put(tree({ size: 1.3 * scale }), 250, 500),
  put(tree({ size: 1.2 * scale }), 860, 500),
  put(tree({ size: 1.1 * scale }), 720, 470),
];
/**
 * The halves hang from -30, -90 and 150, -90, the two ends of the whole ribbon. The level swaps
 * one for the other, and with other ends the ribbon would jump when it is cut.
 */
const snipped = stack(
  ['M-30,-90Q-20,-60 -34,-34T-30,6', 'M150,-90Q140,-60 154,-34T150,6'].map((way) =>
    rod(way, '#E8303F', 10, { line: 3.5 }),
  ),
);
/** Our own arm, out of the leaves: the fingers go through a ring. */
const SKIN = '#FFD3B0';
/**
 * The order makes the grip: first the arm, then the scissors, then three fingers over them, so
 * that the ring lies between hand and fingers.
 */
const scissors = (size: number) =>
  at(
    stack(
      at(arm('fist', { sleeve: '#E8A0B4', length: 460 }), 74, 6, { turn: -78 }),
      at(prop('scissors', 190), 0, -66, { turn: 180 }),
      [0, 1, 2].map((i) =>
        at(cel(roundRect(-19, -9, 38, 19, 9), SKIN, { line: 4.5 }), 78 - i * 3, -44 + i * 16, { turn: 12 + i * 6 }),
      ),
    ),
    0,
    0,
    { scale: size },
  );

/** What she calls across the meadow. */
const question = (text: string) => {
  // Half the width of the bubble, from the number of characters: four give 4 * 27 + 22 = 130, so
  // it is 260 wide. At size 52 the words take about 208 of that.
  const half = text.length * 27 + 22;
  // The point at 0, 80 hangs from the middle of the lower edge, so the bubble belongs above
  // whatever it speaks for.
  return stack(cel(path`M${-half},-50H${half}V42H16L0,80L-16,42H${-half}z`, '#FFFFFF'), at(words(text, 52), 0, -3));
};

/** And out of the bush, later. */
const whisper = (text: string) => {
  // The same sum for smaller words: five characters give 5 * 23 + 20 = 135.
  const half = text.length * 23 + 20;
  // Here the point leaves from the upper right corner, 44 beyond the edge, towards a speaker at
  // the side.
  return stack(
    cel(path`M${-half},-44H${half - 40}L${half + 44},-58L${half},-14V42H${-half}z`, '#FFF3C4'),
    at(words(text, 44), 0, 0),
  );
};

/**
 * The questions and the three stages of leaves carry the names that the level swaps and shows, so
 * they have to be renamed in both places. Parts, cut ribbon and ruin are all enlarged by LARGE, or
 * they would not fit each other; the last scene uses the plain hut and scales it as a whole. For
 * an id such as 23, part23 is the built piece and 23 the card.
 */
export default pictures('f22958', {
  bg: scene(
    place('park', { things: 'none' }),
    // home: near enough to be heard
    put(cottage(), 590, 480, { scale: 0.5 }),
    ...wood(1),
  ),
  asks: question('剪刀呢？'),
  peeks: question('那是谁？'),
  wobbles: question('墙怎么晃？'),
  hears: question('谁在敲墙？'),
  rains: question('下雨了没？'),
  sees: question('谁家蓝顶？'),
  gone: whisper('人哪去了？'),
  enters: whisper('能进去坐坐？'),
  knocks: whisper('我敲门啦？'),
  steps: whisper('你怎么下来？'),
  again: whisper('剪彩？剪刀呢？'),
  watcher: stack(
    [-50, 52].map((x, i) => at(leaf(96, i ? '#3C9458' : '#2F7D4F'), x, -6, { turn: i ? 50 : -50 })),
    cel(ellipse(0, 0, 66, 38), '#123F33', { line: 5 }),
    [-25, 25].map((x) =>
      stack(
        fill(ellipse(x, 0, 18, 22), '#FFFFFF'),
        fill(ellipse(x - 6, 3, 9, 11), '#2B2357'),
        fill(ellipse(x - 9, -2, 3), '#FFFFFF'),
      ),
    ),
  ),
  nest: prop('nest-with-eggs', 76),
  phone: phone(['在哪？'], { height: 104 }),
  man: guest('丈夫', {
    ...HIM,
    mood: 'doubt',
    look: 1,
    pose: 'ears',
  }),
  woman: guest('妻子', {
    ...WIFE,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-96, 322] }, undefined],
    holds: [undefined, prop('scissors', 70)],
  }),
  hand: scissors(1),
  digging: tooling('shovel', 'idle'),
  picking: tooling('pick', 'idle'),
  chiselling: rigOf(chisel, { idle: 'shake' }),
  nailing: tooling('hammer', 'idle'),
  snipped: at(snipped, 0, 0, { scale: LARGE }),
  ruin: at(rubble('#8A5A3C', '#D9A066'), 0, 0, { scale: LARGE }),
  leaves0: around('hole', 1, [1000, 780]),
  leaves1: around('hole', 0.5, [1000, 780]),
  leaves2: around('hole', 0, [1000, 780]),
  found: scene(
    place('park', { size: 'full', things: 'none' }),
    put(tree({ size: 1.7 }), 190, 960),
    put(tree({ size: 1.6 }), 840, 960),
    put(stack(hut, snipped), 560, 1060, { scale: 1.2 }),
  ),
  heart: around('heart', 0, [1000, 1750]),
  ours: scissors(2),
  asking: guest('丈夫', { ...HIM, mood: 'shock', look: 1, armsDo: [{ to: 'belly' }, { to: 'pocket' }] }),
  ...Object.fromEntries(Object.entries(PARTS).map(([id, part]) => [`part${id}`, at(part, 0, 0, { scale: LARGE })])),
  ...Object.fromEntries(Object.entries(CARDS)),
  banner: card.whole(
    '#8FCBE8',
    stack(
      at(person({ ...HIM, mood: 'shock', shadow: false }), 0, 460, { scale: 1.6 }),
      around('heart', 0, [1400, 1100]),
    ),
    { scale: 0.3, y: 100 },
  ),
});
