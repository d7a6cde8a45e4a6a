/** Fourth floor of an old block, one in the morning; the whole house walks in its sleep, with bowls. */
import {
  at,
  bottle,
  C,
  cabinet,
  card,
  cel,
  clock,
  door,
  ellipse,
  fill,
  guest,
  head,
  line,
  type Mood,
  note,
  ownScene,
  type PersonOptions,
  person,
  picture,
  pictures,
  place,
  potLid,
  prop,
  put,
  repaired,
  rollingPin,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const kitchen = (more: Parameters<typeof place>[1] = {}) =>
  place('kitchen.small', { time: 'night', things: 'furniture', without: ['fridge', 'cupboard'], ...more });
const bowl = prop('bowl-with-spoon', 70);
const cupboard = stack(
  cabinet({ width: 190, height: 300, rows: 1, columns: 2 }),
  prop('potted-plant', 66, { y: -330 }),
);
const glass = (...behind: Parameters<typeof stack>) =>
  stack(behind, line(ellipse(500, 400, 660), '#241C3A', 760), line(ellipse(500, 400, 282), '#C9A24A', 16));
const sleeper: PersonOptions = {
  hair: 'short',
  outfit: 'pyjamas',
  mood: 'sleep',
  pose: 'give',
  shoes: 'bare',
  holds: [bowl, undefined],
};
const guard: PersonOptions = {
  as: 'guard',
  mood: 'sleep',
  pose: 'hold',
  weight: 0.6,
};
const badge = stack(
  cel(roundRect(-34, -15, 68, 30, 5), '#FFFFFF', { line: 4 }),
  at(words('保安', 22, { colour: '#2F5FA8' }), 0, 0, { flip: true }),
);
/** A phone as large as the screen, with room for a heading and a line to type. */
const phone = stack(
  cel(roundRect(-330, -450, 660, 900, 52), '#241C3A', { line: 7 }),
  fill(roundRect(-304, -424, 608, 848, 30), '#E9EDF6'),
  fill(roundRect(-304, -424, 608, 92, 30), '#FFFFFF'),
  fill(roundRect(-304, -370, 608, 38, 0), '#FFFFFF'),
  line('M-304,-332H304', '#C9CFE0', 4),
  fill(roundRect(-304, 322, 608, 102, 30), '#FFFFFF'),
  fill(roundRect(-304, 322, 608, 40, 0), '#FFFFFF'),
  line('M-304,322H304', '#C9CFE0', 4),
);
const entry = stack(fill(roundRect(-302, -62, 604, 124, 0), '#FFFFFF'), line('M-186,60H302', '#DDE1EC', 3));
const button = (colour: string) =>
  stack(cel(roundRect(-74, -38, 148, 76, 20), colour), at(words('发送', 32, { colour: '#FFFFFF' }), 0, 2));
const face = (look: PersonOptions) =>
  stack(cel(roundRect(-38, -38, 76, 76, 16), '#FFFFFF', { line: 4 }), at(head(look), 0, 8, { scale: 0.46 }));
/** The picture of a group: three of its heads. */
const several = (colour: string, ...looks: PersonOptions[]) =>
  stack(
    cel(roundRect(-42, -42, 84, 84, 18), colour, { line: 4 }),
    looks.map((look, i) => at(head(look), [-18, 18, 0][i] ?? 0, [-6, -6, 26][i] ?? 0, { scale: 0.24 })),
  );
const queue = [
  ['pyjamas', '#7FA3D9', 'curly'],
  ['vest', '#F2B44C', 'short'],
  ['bathrobe', '#E58FB0', 'bun'],
  ['hoodie', '#6FB38A', 'fringe'],
] as const;
const inLine = (mood: Mood) =>
  queue.map(([outfit, colour, hair], i) =>
    put(
      at(person({ outfit, colour, hair, mood, pose: 'give', holds: [bowl, undefined], sex: i % 2 ? 'm' : 'f' }), 0, 0, {
        scale: 0.72,
      }),
      230 + i * 150,
      700,
    ),
  );
const dumplings = stack(
  cel(ellipse(0, 14, 160, 40), '#FFFFFF'),
  [-100, -50, 0, 50, 100].map((x) => prop('dumpling', 64, { x, y: Math.abs(x) / -8 })),
  [-72, -24, 24, 72].map((x) => prop('dumpling', 64, { x, y: -34 })),
);
export default pictures('f22001', {
  bgkitchen: scene(kitchen(), put(note(['停电', '别慌'], { width: 90, height: 70 }), 250, 200)),
  bggroup: ownScene(
    fill('M0,0H1000V780H0z', '#3F3A66'),
    fill('M0,610H1000V780H0z', '#57486A'),
    line('M0,610H1000', '#3D2436', 7),
    [240, 500, 760].map((x, i) =>
      stack(
        at(
          door({ width: 176, height: 380, colour: ['#5F7A6A', '#8A5B4A', '#5F6A8A'][i], label: `40${i + 1}` }),
          x,
          612,
        ),
        at(slipper(52, [C.teal, C.pink, C.yellow][i]), x + 96, 650),
      ),
    ),
    fill('M430,0H570L690,610H310z', '#FFE9A8', { opacity: 0.14 }),
    cel(ellipse(500, 26, 60, 22), '#FFE9A8'),
  ),
  bgnoise: ownScene(
    fill('M0,0H1000V780H0z', '#4A4470'),
    fill('M0,590H1000V780H0z', '#5A4660'),
    line('M0,590H1000', '#3D2436', 7),
    at(door({ width: 230, height: 440, colour: '#8A5B4A', label: '402' }), 500, 592),
    cel(ellipse(500, 300, 15), '#C9A24A'),
    at(cabinet({ width: 180, height: 130, rows: 1, columns: 2 }), 250, 606),
    at(prop('potted-plant', 76), 220, 440),
    at(prop('key', 44), 290, 462),
    at(clock({ hour: 1, size: 92 }), 250, 230),
    at(picture('ewe', { width: 120, height: 96 }), 750, 260),
    at(prop('umbrella', 100), 780, 560),
    at(slipper(90, C.pink), 690, 660),
  ),
  bghole: ownScene(at(scene(place('stairs.landing', { time: 'night', things: 'none' })), 500, 390)),
  bgroof: scene(
    place('rooftop.flat', { time: 'day', things: 'none', without: ['chair', 'crate', 'washing'] }),
    ...inLine('sleep'),
  ),
  bgdawn: scene(
    place('kitchen.small', { time: 'day', things: 'furniture', without: ['fridge', 'cupboard'] }),
    ...inLine('happy'),
  ),
  peephole: ownScene(glass()),
  bar: stack(cel(roundRect(0, -18, 500, 36, 18), '#F0553A'), fill(roundRect(14, -11, 472, 7, 3), '#FF9A7A')),
  sleeper: guest('梦游的', sleeper),
  guardian: repaired('保安', guard, {}, {}),
  badge,
  cupboard,
  pin: rollingPin(),
  lid: potLid(),
  spoon: prop('spoon', 90, { turn: 60 }),
  vinegar: bottle('醋', { height: 100, colour: '#6A3A2A' }),
  torch: prop('eggplant', 90, { turn: 120 }),
  hat: potLid(),
  slip: stack(slipper(70, C.red)),
  plate: dumplings,
  a303: face({ sex: 'f', hair: 'bun', mood: 'scared' }),
  a201: face({ hair: 'short', wears: ['glasses'], mood: 'scared' }),
  a504: face({ sex: 'f', hair: 'twin', mood: 'scared' }),
  aguard: face({ as: 'guard', mood: 'sleep' }),
  a402: face({ sex: 'f', hair: 'bob', mood: 'doubt' }),
  all: several(C.orange, { sex: 'f', hair: 'bun' }, { hair: 'short', wears: ['glasses'] }, { as: 'guard' }),
  small: several(
    C.purple,
    { sex: 'f', hair: 'bun' },
    { hair: 'short', wears: ['glasses'] },
    { sex: 'f', hair: 'twin' },
  ),
  phone,
  rim: line(roundRect(-313, -433, 626, 866, 40), '#241C3A', 22),
  entry,
  back: line('M10,-20L-12,0L10,20', '#3D2436', 9),
  send: button('#5CC96F'),
  idle: button('#B9BED0'),
  1: potLid(),
  2: prop('spoon', 80),
  3: bottle('醋', { height: 90, colour: '#6A3A2A' }),
  5: face({ mood: 'sleep' }),
  6: slipper(80, C.red),
  7: prop('bowl-with-spoon', 80),
  9: badge,
  10: prop('eggplant', 80),
  11: potLid(),
  12: prop('zzz', 70),
  banner: card.plain(
    '#5A4A86',
    [fill(ellipse(0, 0, 88), '#B8D8C4'), 150, 90],
    [head(sleeper), 150, 76, { scale: 0.98 }],
    [prop('bowl-with-spoon', 92), 150, 146],
    [stack(line(ellipse(0, 0, 190), '#241C3A', 204), line(ellipse(0, 0, 88), '#C9A24A', 12)), 150, 90],
  ),
});
