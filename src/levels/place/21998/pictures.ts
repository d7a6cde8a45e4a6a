/** A table in the lane at ten on a summer night: nobody leaves it without a reason she respects. */
import {
  arm,
  at,
  bottle,
  bulbs,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  motorcar,
  path,
  photo,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steamers,
  steaming,
  withTops,
  words,
} from '../../../../kit/index.ts';
import { LEFT, SEATS } from './guests.ts';

/**
 * Spread first into the looks of the ten guests, so a guest can still differ: `g2` replaces the
 * mood by dizzy. `as const` keeps the mood a literal instead of a plain string.
 */
const full = { mood: 'sick' } as const;
/**
 * One sheet for the exam, the contract and the water bill: only the heading and, if given, the
 * colour change, and the two lines below stand for the text.
 */
const paper = (text: string, colour = '#FFFFFF') =>
  stack(
    cel(roundRect(-26, -34, 52, 68, 4), colour),
    at(words(text, 22), 0, -10),
    line('M-16,12h32M-16,22h20', '#B9AFC6', 4),
  );
/**
 * The same line twice, 13 wide in dark and 7 wide in pink on top, which leaves an outline of 3
 * along both edges. Changed places, the dark one would cover the pink.
 */
const straw = stack(line('M-8,34L8,-26L24,-34', '#3D2436', 13), line('M-8,34L8,-26L24,-34', '#FF86AE', 7));
/**
 * Drawn twice like the straw, here with an outline of 4. `x` is the middle of the slanted roller,
 * so item 62 gets its three by -24, 0 and 24.
 */
const roller = (x: number) =>
  stack(line(path`M${x - 9},-8L${x + 9},8`, '#3D2436', 26), line(path`M${x - 9},-8L${x + 9},8`, '#FF86AE', 18));
const sack = stack(cel('M-20,-10Q-32,44 0,46Q32,44 20,-10z', '#E0CFA8'), line('M-18,-10H18', '#8A5A3C', 6));
/**
 * The position in this list is the place on the table, 84 apart from -210 to 210. The board leaves
 * out numbers 2 and 3, so -42 and 42 stay empty; a name put in before them shifts which dishes are
 * missing.
 */
const dishes = ['pot-of-food', 'dumpling', 'fish', 'steaming-bowl', 'meat-on-bone', 'curry-rice'];
const board = withTops(
  [[-250, -26, 500]],
  cel(roundRect(-266, -30, 532, 30, 10), '#C98A4E'),
  cel('M-250,0H250L262,76H-262z', '#E8605A', { inside: line('M-262,60H262', '#FFFFFF', 7, { dash: '16 12' }) }),
  dishes.map(
    (name, i) =>
      i !== 2 &&
      i !== 3 &&
      stack(
        cel(ellipse(-210 + i * 84, -34, 36, 10), '#FFFFFF', { line: 3.5 }),
        prop(name, 44, { x: -210 + i * 84, y: -56 }),
      ),
  ),
);
/** What is still to come, on a board at the wall. */
const menu = (left: string) =>
  stack(
    line('M-70,-52L0,-96L70,-52', '#3D2436', 6),
    cel(roundRect(-104, -54, 208, 108, 10), '#8A5A3C'),
    cel(roundRect(-92, -42, 184, 84, 5), '#3F8F73', { line: 3.5 }),
    at(words('今晚还有', 28, { colour: '#E6F7EE' }), 0, -20),
    at(words(left, 38, { colour: '#FFE08A' }), 0, 17),
  );
/**
 * It stands on its origin, and the background sets one at each x of `SEATS`. The chair rules look
 * for their guest at the same numbers less 500, 388 becoming -112, so a seat moved there moves
 * both.
 */
const chairBack = cel('M-74,0L-66,-210Q0,-236 66,-210L74,0z', '#E0A070', {
  inside: line('M-36,-196V0M0,-204V0M36,-196V0', '#B8784A', 8),
});
/**
 * Plate and food grow together from one size: 84 gives a plate about 52 to each side and 14 up and
 * down, with the food lifted by 35. The origin is the middle of the plate, so `feast` can set a
 * dish right onto a tray or roof.
 */
const dish = (name: string, size: number) =>
  stack(cel(ellipse(0, 0, size * 0.62, size * 0.17), '#FFFFFF', { line: 3.5 }), prop(name, size, { y: -size * 0.42 }));
/** The taxi has become a table: a cloth over its bonnet and its roof, and all that was not eaten. */
const feast = stack(
  at(motorcar({ colour: C.yellow, clear: true }), 0, 0, { scale: 1.35 }),
  cel(
    'M-146,-392Q-30,-404 74,-390L86,-362Q70,-350 54,-362T18,-362T-18,-362T-54,-362T-90,-362T-126,-362T-156,-360z',
    '#E8605A',
    {
      inside: line('M-170,-374H110', '#FFFFFF', 6, { dash: '14 12' }),
    },
  ),
  // And a tray on the boot.
  line('M206,-182L214,-140M320,-182L262,-112', '#3D2436', 6),
  cel('M186,-196H340L332,-182H194z', '#C98A4E'),
  // No two of them stand quite straight, and one more goes on top.
  at(steamers({ width: 116, count: 3 }), -108, -392, { turn: -2 }),
  at(steamers({ width: 104, count: 3 }), -116, -470, { turn: 4 }),
  at(steamers({ width: 92, count: 3 }), -100, -546, { turn: -7 }),
  // Where taxis carry their sign.
  at(
    stack(
      cel(roundRect(-66, -92, 132, 92, 12), '#3D2F5C'),
      at(words('等候', 36, { colour: '#FFE08A' }), 0, -66),
      at(words('3小时', 40, { colour: '#FF9A6B' }), 0, -26),
    ),
    14,
    -396,
  ),
  at(steaming(dish('pot-of-food', 84)), 14, -494),
  at(steaming(dish('steaming-bowl', 66)), 232, -200),
  at(dish('dumpling', 50), 304, -200),
  // A tray hooked into the window, as for people who can't get out.
  cel('M62,-204H176L168,-190H70z', '#C98A4E'),
  line('M78,-190L92,-160M160,-190L146,-160', '#3D2436', 6),
  at(dish('curry-rice', 62), 118, -208),
);

/**
 * Each figure `g1` to `g10` wears exactly the items that `REASONS` lists for `node_1` to
 * `node_10`, so a reason added there needs its picture here. The board counts along: the
 * background says eight, `left0` to `left8` say nine to seventeen, one for each of the first nine
 * guests to leave, and `kept` says eighteen after the tenth. Items 61 and 62 are written after the
 * spread of `g8`, so their flat pictures would win over the same keys from it. `driver` and
 * `eater` differ only in mood and have to be changed together.
 */
export default pictures('f21998', {
  bg: scene(
    place('lane.tree', { time: 'night', things: 'none' }),
    put(bulbs(1000), 500, 130, { lit: true }),
    put(menu('八道菜'), 660, 286, { lit: true }),
    ...SEATS.map((x) => put(chairBack, x, 610)),
  ),
  kept: scene(
    place('lane.tree', { time: 'night', size: 'full', things: 'none' }),
    put(bulbs(1000), 500, 560, { lit: true }),
    // She has cooked meanwhile.
    put(menu('十八道菜'), 756, 712, { lit: true }),
    // The next one has seen it.
    put(motorcar({ colour: C.teal, riders: [undefined, { hair: 'crew', mood: 'shock' }] }), 216, 1020, {
      scale: 0.5,
      flip: true,
      lit: true,
    }),
  ),
  ...Object.fromEntries(LEFT.map((left, i) => [`left${i}`, menu(`${left}道菜`)])),
  more: prop('bowl-with-spoon', 70),
  feast,
  driver: guest('司机', {
    hair: 'crew',
    mood: 'happy',
    outfit: 'shirt',
    colour: '#6FB9F2',
    wears: [['cap', '#3F4A7D']],
  }),
  eater: guest('司机', { hair: 'crew', mood: 'sick', outfit: 'shirt', colour: '#6FB9F2', wears: [['cap', '#3F4A7D']] }),
  ladles: live('grandma', {
    armsDo: ['hips', 'bar'],
    mood: 'laugh',
    look: 1,
    holds: [undefined, steaming(prop('bowl-with-spoon', 74, { y: -22 }))],
  }),
  scale: prop('balance-scale', 70),
  pills: bottle('消食', { height: 66 }),
  parcel: prop('takeout-box', 62),
  bao: live('grandma', {
    armsDo: ['hips', { to: [104, 226] }],
    mood: 'laugh',
    look: 1,
    holds: [undefined, steaming(prop('bowl-with-spoon', 104, { x: 14, y: -22 }))],
  }),
  ...dressUp(
    'g1',
    'doctor',
    { ...full, wears: ['glasses'], look: -1, tilt: 14, armsDo: ['cheeks', undefined] },
    { 63: 'stethoscope', 67: ['rightHand', prop('flashlight', 54, { turn: -50 })] },
  ),
  ...dressUp('g2', 'zhongLi', { ...full, mood: 'dizzy', tilt: -10 }, { 58: ['rightHand', at(straw, 4, -30)] }),
  ...dressUp(
    'g3',
    'duanAn',
    { ...full, look: 1, armsDo: ['hold', 'think'] },
    {
      9: ['leftHand', prop('magnifying-glass-tilted-left', 60)],
      64: ['rightHand', photo(prop('footprints', 36), { width: 52, height: 58 })],
    },
  ),
  ...dressUp('g4', 'jiaHao', full, {
    26: [
      'leftHand',
      stack(
        line(ellipse(0, 0, 15), C.yellow, 6),
        prop('old-key', 34, { y: 28, x: -14 }),
        prop('automobile', 34, { y: 28, x: 20 }),
      ),
    ],
  }),
  ...dressUp('g5', 'teacher', full, {
    20: ['rightHand', prop('fountain-pen', 50, { tint: C.red })],
    21: ['leftHand', paper('卷子')],
  }),
  ...dressUp('g6', 'rider', { ...full, wears: [] }, { 56: 'helmet' }),
  ...dressUp('g7', 'boss', full, { 66: ['leftHand', paper('合同', '#FFF6E3')] }),
  ...dressUp('g8', 'heManyi', full, { 61: 'facePack', 62: 'curlers' }),
  ...dressUp('g9', 'landlady', full, { 60: ['leftHand', paper('水费', '#DDF0FF')] }),
  ...dressUp('g10', 'thief', full, {
    68: ['leftHand', sack],
  }),
  61: cel('M-40,-30Q0,-56 40,-30Q46,30 0,52Q-46,30 -40,-30z', '#FFFFFF', {
    inside: fill(`${ellipse(-16, -6, 8, 5)}${ellipse(16, -6, 8, 5)}${ellipse(0, 24, 10, 5)}`, '#D9D3EC'),
  }),
  62: stack([-24, 0, 24].map((x) => roller(x))),
  table: board,
  bowl: steaming(prop('bowl-with-spoon', 74)),
  cab: motorcar({ colour: C.yellow, sign: '出租', clear: true }),
  limousine: motorcar({ colour: '#3B3350', sign: '限时', clear: true }),
  banner: card.plain(
    '#3A4A86',
    [[0, 1, 2, 3, 4, 5].map((i) => prop('bowl-with-spoon', 84, { x: 196 + (i % 2) * 8, y: 160 - i * 24 }))],
    [head({ ...LOOKS.boss, mood: 'sick' }), 80, 102, { scale: 1.12 }],
    [arm('open', { sleeve: '#B86BA8', size: 0.8 }), 262, 40, { turn: 168 }],
    [steaming(prop('steaming-bowl', 70)), 236, 22],
  ),
});
