/** A table in the lane at ten on a summer night: nobody leaves it without a reason she respects. */
import {
  arm,
  at,
  bulbs,
  C,
  card,
  cel,
  clipTo,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  path,
  photo,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

const full = { mood: 'sick' } as const;
const paper = (text: string, colour = '#FFFFFF') =>
  stack(
    cel(roundRect(-26, -34, 52, 68, 4), colour),
    at(words(text, 22), 0, -10),
    line('M-16,12h32M-16,22h20', '#B9AFC6', 4),
  );
const straw = stack(line('M-8,34L8,-26L24,-34', '#3D2436', 13), line('M-8,34L8,-26L24,-34', '#FF86AE', 7));
const roller = (x: number) =>
  stack(line(path`M${x - 9},-8L${x + 9},8`, '#3D2436', 26), line(path`M${x - 9},-8L${x + 9},8`, '#FF86AE', 18));
const sack = stack(cel('M-20,-10Q-32,44 0,46Q32,44 20,-10z', '#E0CFA8'), line('M-18,-10H18', '#8A5A3C', 6));
const dishes = ['pot-of-food', 'dumpling', 'fish', 'steaming-bowl', 'meat-on-bone', 'curry-rice'];
const board = stack(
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
const car = (colour: string, sign: string, long: boolean) =>
  stack(
    [-1, 1].map((d) =>
      cel(ellipse(d * (long ? 130 : 84), 54, 28), '#43365C', {
        inside: fill(ellipse(d * (long ? 130 : 84), 54, 12), '#C9C3D6'),
      }),
    ),
    cel(
      path`M${long ? -210 : -150},44V-4Q${long ? -200 : -140},-20 ${long ? -150 : -100},-24L${long ? -110 : -66},-70H${long ? 120 : 66}L${long ? 160 : 104},-24Q${long ? 210 : 150},-18 ${long ? 212 : 152},44z`,
      colour,
      {
        inside: fill(
          path`M${long ? -100 : -56},-60H-6V-24H${long ? -136 : -84}zM6,-60H${long ? 112 : 58}L${long ? 140 : 84},-24H6z`,
          '#BFE8F8',
        ),
      },
    ),
    // Whoever drives looks out of the front window.
    clipTo(
      at(head({ hair: 'crew', mood: 'happy', look: -1 }), long ? -62 : -42, -36, { scale: 0.34 }),
      path`M${long ? -100 : -56},-62H-4V-22H${long ? -138 : -86}z`,
    ),
    cel(roundRect(-36, -94, 72, 26, 6), C.yellow),
    at(words(sign, 20), 0, -81),
  );

export default pictures('f21998', {
  bg: scene(place('lane.tree', { time: 'night', things: 'none' }), put(bulbs(1000), 500, 130, { lit: true })),
  bao: live('grandma', { pose: 'give', mood: 'happy', look: 1, holds: [undefined, prop('bowl-with-spoon', 60)] }),
  ...dressUp('g1', 'doctor', { ...full, wears: ['glasses'] }, { 63: 'stethoscope' }),
  ...dressUp('g2', 'zhongLi', full, { 58: ['rightHand', at(straw, 4, -30)] }),
  ...dressUp('g3', 'duanAn', full, {
    9: ['leftHand', prop('magnifying-glass-tilted-left', 60)],
    64: ['rightHand', photo(prop('footprints', 36), { width: 52, height: 58 })],
  }),
  ...dressUp('g4', 'jiaHao', full, { 60: ['leftHand', paper('租车')] }),
  ...dressUp('g5', 'teacher', full, {
    20: ['rightHand', prop('fountain-pen', 50, { tint: C.red })],
    21: ['leftHand', paper('卷子')],
  }),
  ...dressUp('g6', 'rider', { ...full, wears: [] }, { 56: 'helmet' }),
  ...dressUp('g7', 'boss', full, { 66: ['leftHand', paper('合同', '#FFF6E3')] }),
  ...dressUp('g8', 'heManyi', full, { 61: 'facePack', 62: 'curlers' }),
  ...dressUp('g9', 'landlady', full, {
    26: [
      'leftHand',
      stack(
        line(ellipse(0, 0, 15), C.yellow, 6),
        prop('key', 34, { y: 30, x: -10 }),
        prop('old-key', 34, { y: 30, x: 12 }),
      ),
    ],
  }),
  ...dressUp('g10', 'thief', full, {
    67: ['rightHand', prop('flashlight', 54, { turn: -50 })],
    68: ['leftHand', sack],
  }),
  61: cel('M-40,-30Q0,-56 40,-30Q46,30 0,52Q-46,30 -40,-30z', '#FFFFFF', {
    inside: fill(`${ellipse(-16, -6, 8, 5)}${ellipse(16, -6, 8, 5)}${ellipse(0, 24, 10, 5)}`, '#D9D3EC'),
  }),
  62: stack([-24, 0, 24].map((x) => roller(x))),
  table: board,
  bowl: steaming(prop('bowl-with-spoon', 74)),
  cab: car('#5CB85C', '出租', false),
  limousine: car('#3B3350', '限时', true),
  banner: card.plain(
    '#3A4A86',
    [[0, 1, 2, 3, 4, 5].map((i) => prop('bowl-with-spoon', 84, { x: 196 + (i % 2) * 8, y: 160 - i * 24 }))],
    [head({ ...LOOKS.boss, mood: 'sick' }), 80, 102, { scale: 1.12 }],
    [arm('open', { sleeve: '#B86BA8', size: 0.8 }), 262, 40, { turn: 168 }],
    [steaming(prop('steaming-bowl', 70)), 236, 22],
  ),
});
