/** A straight road between wheat fields: a tractor, a rider, and noodles in formation. */
import {
  at,
  bush,
  card,
  cel,
  centred,
  cottage,
  ellipse,
  fill,
  guest,
  headOf,
  LOOKS,
  line,
  path,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  tree,
} from '../../../../kit/index.ts';

const noodles = stack(
  line(
    'M0,0C-60,-26 -120,26 -190,0S-300,-20 -360,6M4,12C-56,-10 -116,38 -186,14S-290,0 -350,20M0,24C-50,10 -120,50 -180,28S-290,18 -340,34',
    '#8A5A2E',
    11,
  ),
  line(
    'M0,0C-60,-26 -120,26 -190,0S-300,-20 -360,6M4,12C-56,-10 -116,38 -186,14S-290,0 -350,20M0,24C-50,10 -120,50 -180,28S-290,18 -340,34',
    '#F7DC8F',
    6,
  ),
);
const big = (r: number) =>
  stack(
    cel(ellipse(0, 0, r), '#3D3550'),
    line(
      Array.from({ length: 10 }, (_, i) => {
        const a = (i * Math.PI) / 5;
        return path`M${Math.cos(a) * r * 0.82},${Math.sin(a) * r * 0.82}L${Math.cos(a) * r},${Math.sin(a) * r}`;
      }).join(''),
      '#6A6088',
      9,
    ),
    cel(ellipse(0, 0, r * 0.52), '#FFCB3D'),
    cel(ellipse(0, 0, r * 0.16), '#8A5A3C', { line: 4 }),
  );
const tractor = stack(
  line('M150,-70V-190', '#3D2436', 27),
  line('M150,-70V-190', '#8A8FA8', 16),
  cel('M-150,40Q-176,-60 -110,-72H-20L-4,-8H40L56,-66H206Q232,-60 232,-10V50H-150z', '#E8505A', {
    inside: stack(line('M76,-40H206M76,-18H206M76,4H206', '#B0303C', 7), fill('M-140,16H40V28H-140z', '#FFCB3D')),
  }),
  cel(roundRect(-120, -92, 96, 26, 10), '#4A3F66'),
  line('M10,-10L-14,-88M-34,-92H8', '#3D2436', 11),
  at(big(92), -96, 62),
  at(big(58), 176, 92),
  cel(ellipse(238, -8, 13, 17), '#FFF3A8', { line: 4 }),
);
const hat = stack(
  cel(ellipse(0, 12, 82, 22), '#F2D27A'),
  cel('M-42,8Q-40,-46 0,-48Q40,-46 42,8Q0,20 -42,8z', '#F2D27A', { inside: line('M-42,0Q0,14 42,0', '#D8505A', 9) }),
);
const foxtail = stack(
  line('M-30,60Q0,20 10,-20', '#5C9A3F', 8),
  cel('M2,-10Q-14,-60 26,-84Q48,-50 18,-8z', '#B8D66A', {
    inside: line('M6,-30l14,6M10,-46l16,6M18,-62l14,6', '#7FA03F', 4),
  }),
);
const beltPic = stack(line(ellipse(0, 0, 52, 30), '#3D2436', 22), line(ellipse(0, 0, 52, 30), '#8A8099', 11));
const shirt = cel('M-44,-40L-12,-48H12L44,-40L64,10L46,20L40,0V52H-40V0L-46,20L-64,10z', '#9B78F0', {
  inside: line('M0,-46V50', '#7A5ACC', 4),
});
const speaker = stack(
  cel(roundRect(-44, -52, 88, 104, 10), '#3D3550'),
  cel(ellipse(0, -18, 17), '#9AA1B8', { line: 4 }),
  cel(ellipse(0, 22, 24), '#9AA1B8', { line: 4 }),
);
const rain = line(
  Array.from({ length: 40 }, (_, i) => path`M${((i * 97) % 760) - 380},${((i * 61) % 800) - 420}l-10,44`).join(''),
  '#8FC7F2',
  5,
  { opacity: 0.8 },
);
/** Both legs down to the road, where the soles smoke. */
const feet = stack(
  [-34, 22].map((x) =>
    stack(
      line(path`M${x},0Q${x + 4},90 ${x + 26},176`, '#3D2436', 40),
      line(path`M${x},0Q${x + 4},90 ${x + 26},176`, '#5666B8', 30),
    ),
  ),
  [0, 56].map((x) => prop('running-shoe', 84, { x: x + 6, y: 192, flip: true, turn: -14 })),
  prop('dashing-away', 78, { x: -66, y: 196 }),
  prop('collision', 56, { x: 96, y: 214 }),
);
const speedLines = line(
  [
    [-330, -330, 190],
    [40, -250, 260],
    [-250, -60, 150],
    [170, 30, 180],
    [-360, 150, 230],
    [60, 250, 210],
  ]
    .map(([x, y, width]) => path`M${x ?? 0},${y ?? 0}h${width ?? 0}`)
    .join(''),
  '#FFFFFF',
  8,
  { opacity: 0.75 },
);
const mud = fill(
  ellipse(-110, -2, 22, 14) +
    ellipse(-84, 24, 30, 13) +
    ellipse(30, 16, 24, 15) +
    ellipse(86, 34, 34, 12) +
    ellipse(130, -20, 15, 11) +
    ellipse(196, 24, 24, 16) +
    ellipse(-30, 36, 26, 10),
  '#7A5232',
);
export default pictures('f23252', {
  bg: scene(place('road.fields', { size: 'full', things: 'none' })),
  noodles,
  tractor,
  ma: repaired(
    'rider',
    { mood: 'scared', pose: 'sit', wears: [], armsDo: ['play', 'play'] },
    { whole: [{}, { mood: 'laugh', pose: 'up' }] },
  ),
  hat,
  foxtail,
  belt: beltPic,
  shirt,
  speaker,
  tea: stack(prop('cup-with-straw', 84)),
  cap: stack(cel(ellipse(0, 0, 27, 16), '#C9CEDF'), cel(roundRect(-10, -18, 20, 16, 5), '#8A8FA8')),
  rain,
  lines: speedLines,
  mud,
  cloud: prop('cloud-with-lightning-and-rain', 250),
  smoke: stack(
    [0, 1, 2].map((i) =>
      fill(ellipse(-i * 34, -i * 24, 26 + i * 8, 20 + i * 6), '#8A8099', { opacity: 0.7 - i * 0.15 }),
    ),
  ),
  tree: tree({ size: 1 }),
  bush: bush({ width: 150 }),
  wheat: stack([0, 1, 2].map((i) => prop('sheaf-of-rice', 70, { x: i * 52 }))),
  feet,
  house: cottage(),
  customer: guest('没点餐的', {
    sex: 'f',
    hair: 'curly',
    wears: ['curlers'],
    outfit: 'pyjamas',
    mood: 'shock',
    look: -1,
  }),
  banner: card.plain(
    card.ground('stripes', '#8FD0F2'),
    [tractor, 196, 98, { scale: 0.44 }],
    [noodles, 136, 54, { scale: 0.5 }],
    [centred(headOf({ ...LOOKS.rider, mood: 'scared' })), 150, 40, { scale: 0.5 }],
  ),
});
