/** A gym in a cellar: fifteen machines, and the housework that they are so good for. */
import {
  armchair,
  at,
  C,
  card,
  cel,
  centred,
  crock,
  crowd,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  line,
  live,
  NOTHING,
  path,
  pictures,
  pillow,
  place,
  polygon,
  prop,
  put,
  quilt,
  roundRect,
  scene,
  stack,
  throng,
  traced,
  WOOD,
  withPlaces,
} from '../../../../kit/index.ts';

const STEEL = '#AEB8D4';
const rod = (way: string, colour = STEEL, width = 9) => stack(line(way, INK, width + 9), line(way, colour, width));
const block = (x: number, y: number, w: number, h: number, colour: string, radius = 6) =>
  cel(roundRect(x, y, w, h, radius), colour, { line: 4 });
const disc = (x: number, y: number, r: number, colour: string) => cel(ellipse(x, y, r), colour, { line: 4 });
const MACHINES: Drawing[] = [
  stack(rod('M40,50L54,-44H24'), block(-64, 42, 126, 20, '#4F4A6E'), block(18, -62, 44, 22, C.teal)),
  stack(rod('M-36,-46H36', '#5A5570', 11), block(-58, -66, 22, 40, '#5A5570'), block(36, -66, 22, 40, '#5A5570')),
  rod('M-58,62V-56H58V62'),
  stack(rod('M-58,62V-62H10V-36'), rod('M-70,62H-30')),
  disc(0, 26, 42, C.pink),
  stack(rod('M-62,44H40'), disc(48, 26, 24, '#5A5570'), block(-60, 26, 34, 16, C.red)),
  stack(
    rod('M-24,30L-10,-16L30,-14L44,30M-10,-16V-38M30,-14L36,-44H52'),
    disc(-26, 34, 25, C.orange),
    block(-28, -48, 36, 13, '#5A5570'),
  ),
  stack(rod('M-50,46V64M50,46V64'), cel(ellipse(0, 42, 64, 17), C.blue), fill(ellipse(0, 40, 48, 10), '#4F4A6E')),
  stack(rod('M-60,-46Q0,-18 60,-46', C.yellow, 7), disc(-60, -46, 12, C.red), disc(60, -46, 12, C.red)),
  stack(
    rod('M-42,62V-44M42,62V-44'),
    rod('M-68,-48H68'),
    block(-72, -70, 14, 44, '#5A5570'),
    block(58, -70, 14, 44, '#5A5570'),
  ),
  cel(polygon([-66, 58], [-46, 22], [66, 22], [50, 58]), C.purple, { line: 4 }),
  stack(
    rod('M-30,56V-40M30,56V-40'),
    block(-52, 40, 46, 18, '#5A5570'),
    block(6, 28, 46, 18, '#5A5570'),
    rod('M-44,-42H44'),
  ),
  stack(line('M-26,-74V-40M26,-74V-40', INK, 8), rod(ellipse(-26, -28, 14) + ellipse(26, -28, 14), '#D9965A', 6)),
  stack(
    rod('M34,52V-44'),
    disc(34, -50, 22, '#F7F9FF'),
    line('M34,-50l9,-10', C.red, 5),
    block(-56, 46, 108, 18, '#8E9BD0'),
  ),
  at(armchair({ width: 116, colour: '#7A5CC9' }), 0, 66, { scale: 0.92 }),
];
const strand = (way: string) => stack(line(way, INK, 15), line(way, '#FFE9B8', 10));
const noodles = stack(
  Array.from({ length: 9 }, (_, i) => strand(path`M${-36 + i * 14},-30q${i % 2 ? 4 : -4},34 0,${60 + (i % 3) * 7}`)),
  rod('M-46,-32H44', WOOD.rail, 8),
);
const sausages = stack(
  rod('M-40,-44H40', '#E8D5B5', 4),
  [-30, 0, 30].map((x, i) =>
    cel(
      path`M${x - 11},-40q11,-8 22,0q6,34 ${i - 1},${66 + i * 4}q-12,10 -22,0q-6,-34 ${1 - i},${-66 - i * 4}z`,
      '#A83A32',
      { inside: line(path`M${x - 8},-14l14,6M${x - 8},8l14,6`, '#E8A08A', 5) },
    ),
  ),
);
const dough = cel('M-40,20Q-54,-6 -26,-16Q-16,-40 10,-30Q42,-36 42,-6Q56,18 30,22Q0,32 -40,20z', '#FFF3DC');
const carpet = stack(
  cel(roundRect(-46, -22, 86, 44, 6), C.red, { inside: line('M-50,-10H50M-50,10H50', '#FFD9A0', 6) }),
  disc(40, 0, 22, C.red),
  line('M40,-12a12,12 0 1 0 12,12a7,7 0 1 0 -8,6', INK, 4),
);
const curtain = cel(
  'M-44,-46H44Q36,0 46,44Q30,52 18,42Q6,54 -6,42Q-20,54 -32,42Q-42,48 -48,42Q-36,0 -44,-46z',
  '#FFB08A',
  {
    inside: line('M-22,-50Q-16,0 -20,50M0,-50V50M22,-50Q16,0 22,50', '#E58A66', 6),
  },
);
const radish = stack(
  [
    [-34, 8],
    [0, 12],
    [34, 8],
    [-18, -10],
    [18, -10],
  ].map(([x = 0, y = 0]) =>
    stack(cel(ellipse(x, y, 17, 13), '#FF9CC0', { line: 4 }), fill(ellipse(x, y, 12, 8.5), '#FFFFFF')),
  ),
);
const garlic = stack(
  line('M0,-44V30', '#C9A86A', 6),
  prop('garlic', 42, { y: -16 }),
  prop('garlic', 42, { x: -18, y: 20 }),
  prop('garlic', 42, { x: 18, y: 20 }),
);
const chores = {
  1: centred(noodles),
  2: centred(crock(84)),
  3: centred(sausages),
  4: centred(quilt(92)),
  5: centred(dough),
  6: centred(carpet),
  7: prop('beans', 78),
  8: centred(pillow(96, '#BFE3FF')),
  9: prop('socks', 86),
  10: centred(curtain),
  11: centred(radish),
  12: prop('grapes', 84),
  13: centred(garlic),
  14: prop('leafy-green', 88),
  15: prop('cat', 84),
};

export default pictures('f22826', {
  guests: throng(
    crowd(5, 4, { outfit: 'sport', pose: 'hold', wears: [['headband', C.red]], mood: 'love' }).map((look) => ({
      ...look,
      holds: [undefined, prop('steaming-bowl', 84)],
    })),
    { width: 420, rows: 1, scale: 0.46 },
  ),
  bg: scene(
    place('washroom.lockers', {
      size: 'full',
      things: 'none',
      wall: '#E3D9C9',
      floor: '#B58A6A',
      without: [
        'locker1',
        'locker2',
        'locker3',
        'locker4',
        'locker5',
        'locker6',
        'locker7',
        'bench',
        'scales',
        'window',
      ],
    }),
    put(stack([-60, 90, 240].map((y) => at(cel(roundRect(-372, 0, 744, 16, 5), '#8F7A6A'), 0, y - 300))), 500, 875),
  ),
  gym: framed(
    stack(MACHINES.map((machine, i) => at(machine, ((i % 5) - 2) * 144, (Math.floor(i / 5) - 1) * 150))),
    -380,
    -240,
    760,
    480,
  ),
  landlady: live('landlady', { mood: 'smug', pose: 'hips', look: -1 }),
  ...withPlaces(chores, (thing) => traced(thing, '#8A5FD0', 5)),
  banner: card.plain(
    card.ground('boards', '#B9D8C4'),
    [MACHINES[0] ?? NOTHING, 168, 104, { scale: 1.5 }],
    [noodles, 148, 62, { scale: 1.35 }],
    [prop('cat', 70), 262, 138],
    [prop('sweat-droplets', 44), 52, 52],
  ),
});
