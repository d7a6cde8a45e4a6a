/** A wood behind the house on a Sunday in May: he has never worked so hard for an hour of silence. */
import {
  arm,
  at,
  bush,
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
  path,
  pictures,
  place,
  prop,
  put,
  roll,
  roundRect,
  rubble,
  scene,
  sheets,
  slipper,
  stack,
  tooling,
  tree,
  words,
} from '../../../../kit/index.ts';

const S = 150;
const tube = (way: string, colour: string, width: number) =>
  stack(line(way, '#3D2436', width + 8), line(way, colour, width));
const PARTS: Readonly<Record<number, Drawing>> = {
  1: cel(path`M${-S - 30},-6H${S + 30}L${S + 6},36H${-S - 6}z`, '#8A6248'),
  21: stack([-130, -70, -10, 60, 124].map((x, i) => cel(ellipse(x, 14 + (i % 2) * 8, 24, 14), '#A9A3B8'))),
  22: cel(roundRect(-S - 10, -8, 2 * S + 20, 26, 5), '#C9C3D6'),
  23: stack(
    [-S, -50, 50, S].map((x) => tube(path`M${x},-4V-200`, '#8A5A3C', 19)),
    tube(path`M${-S},-200H${S}`, '#8A5A3C', 17),
  ),
  28: cel(roundRect(-S, -192, 2 * S, 184, 4), '#F2C9D6', {
    inside: line(
      'M-140,-160q14,-10 28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0M-140,-110q14,-10 28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0M-140,-60q14,-10 28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0t28,0',
      '#E08FA8',
      5,
    ),
  }),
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
    line('M-176,-62H4M112,-62H176', '#3D2436', 17),
    line('M-176,-62H4M112,-62H176', '#F2D29C', 9),
    [-170, -120, -70, -20, 128, 170].map((x) => cel(roundRect(x - 6, -72, 12, 76, 3), '#F2D29C', { line: 4 })),
  ),
  36: stack(cel(roundRect(4, -10, 108, 22, 4), '#C98A4E'), cel(roundRect(-8, 10, 132, 24, 4), '#C98A4E')),
  37: stack(
    [-160, -110, -60, -10, 40, 90, 140].map((x, i) =>
      stack(
        cel(ellipse(x, -236 - (i % 2) * 24, 44, 26), '#7FB85A'),
        prop('leaf-fluttering-in-wind', 44, { x, y: -244 - (i % 2) * 20 }),
      ),
    ),
    [-170, -90, 0, 90, 170].map((x) => cel(path`M${x - 30},-200q10,34 18,4q8,40 18,2q8,30 20,-6z`, '#5C9A40')),
  ),
  38: stack(
    line('M-30,-90Q58,-50 150,-90', '#3D2436', 17),
    line('M-30,-90Q58,-50 150,-90', '#E8303F', 10),
    cel('M58,-72l-30,-18v36zM58,-72l30,-18v36z', '#E8303F'),
  ),
};
const CARDS: Readonly<Record<number, Drawing>> = {
  1: prop('shovel', 90),
  21: prop('pick', 90),
  22: prop('screwdriver', 84),
  23: prop('wood', 90),
  24: sheets('#D9A066'),
  25: stack(
    [-18, 0, 18].map((x) =>
      stack(
        line(path`M${x},-26L${x + 4},34`, '#3D2436', 11),
        line(path`M${x},-26L${x + 4},34`, '#C9C3D6', 5),
        cel(ellipse(x, -28, 11, 5), '#C9C3D6', { line: 3 }),
      ),
    ),
  ),
  26: roll('#4F8FC4'),
  28: roll('#F2C9D6'),
  32: centred(PARTS[32] ?? stack()),
  33: centred(PARTS[33] ?? stack()),
  34: stack(
    line('M-44,-20H44M-44,10H44', '#3D2436', 13),
    line('M-44,-20H44M-44,10H44', '#F2D29C', 6),
    [-36, 0, 36].map((x) => cel(roundRect(x - 6, -34, 12, 70, 3), '#F2D29C', { line: 3.5 })),
  ),
  36: centred(PARTS[36] ?? stack()),
  37: prop('herb', 84),
  38: prop('ribbon', 88),
};

export default pictures('f22958', {
  bg: scene(
    place('park', { things: 'none' }),
    // home: near enough to be heard
    put(cottage(), 560, 500, { scale: 0.62 }),
    put(stack(cel('M-96,-36H96V30H14L0,58L-14,30H-96z', '#FFFFFF'), at(words('剪刀呢？', 38), 0, -3)), 560, 290),
    put(tree({ size: 1.2 }), 190, 500),
    put(tree({ size: 1.2 }), 380, 480),
    put(tree({ size: 1.3 }), 740, 480),
    put(tree({ size: 1.1 }), 880, 520),
    put(bush(), 120, 560),
    put(bush(), 920, 590),
  ),
  man: guest('丈夫', { hair: 'short', outfit: 'checked', mood: 'happy', look: 1, wears: [['headband', '#FFFFFF']] }),
  woman: guest('妻子', { sex: 'f', hair: 'bun', outfit: 'apron', mood: 'doubt', pose: 'hips', look: -1 }),
  hand: stack(
    at(arm('open', { size: 0.9 }), -70, -26, { flip: true }),
    prop('scissors', 72, { x: -76, y: -30 }),
    at(bush(), 40, 50),
  ),
  digging: tooling('shovel', 'idle'),
  picking: tooling('pick', 'idle'),
  chiselling: tooling('screwdriver', 'idle'),
  nailing: tooling('hammer', 'idle'),
  snipped: stack(
    ['M-30,-90Q-20,-60 -34,-34T-30,6', 'M150,-90Q140,-60 154,-34T150,6'].map((way) =>
      stack(line(way, '#3D2436', 17), line(way, '#E8303F', 10)),
    ),
  ),
  ruin: rubble('#8A5A3C', '#D9A066'),
  ...Object.fromEntries(Object.entries(PARTS).map(([id, part]) => [`part${id}`, part])),
  ...Object.fromEntries(Object.entries(CARDS)),
  banner: card.plain(
    '#8FCBE8',
    [tree({ size: 0.7 }), 262, 172],
    [stack([-24, 24].map((x) => at(slipper(58, '#E8605A'), x, 0, { turn: -80 }))), 118, 152],

    [
      stack([-66, 66, 0].map((x) => at(bush({ width: 140, colour: x ? '#4FA85C' : '#6CC95A' }), x, x ? 0 : -26))),
      118,
      130,
    ],
    [prop('scissors', 76), 208, 52, { turn: 30 }],
  ),
});
