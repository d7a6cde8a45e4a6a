import {
  acting,
  at,
  C,
  cast,
  cel,
  effect,
  ellipse,
  line,
  live,
  onFeet,
  prop,
  rigOf,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import {
  cabinet,
  carton,
  desk,
  door,
  place,
  poster,
  put,
  rug,
  scene,
  shelf,
  wardrobe,
} from '../../../../kit/places/index.ts';
import { note, photo } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const room = () =>
  place('bedroom', { things: 'none', wall: '#FFE9BC', pattern: 'stripe', time: 'evening', accent: '#6FB9F2' });
const toys = [
  put(prop('locomotive', 90, { shadow: true }), 130, 690),
  put(prop('soccer-ball', 60, { shadow: true }), 880, 700),
  put(prop('t-rex', 84), 60, 620),
];
/** His laser beams are wool, and every one has a bell. */
const beams = (path: string, bells: [x: number, y: number][]) =>
  put(
    stack(
      line(path, '#E0304A', 5),
      bells.map(([x, y]) => at(prop('bell', 34), x, y + 14)),
    ),
    0,
    0,
  );
const clock = stack(
  line('M-40,20q-30,30 -50,10M40,20q30,30 52,6', C.red, 7),
  prop('alarm-clock', 88),
  at(cel(roundRect(-46, 34, 92, 26, 8), '#FFF6E3'), 0, 0),
  at(words('面粉', 18, { colour: '#3D2436' }), 0, 48),
);
const tool = (name: string) => rigOf(prop(name, 150), { animation: 'strike' });

export default pictures('f21795', {
  bgscene1: scene(
    room(),
    ...toys,
    put(door({ label: '出口' }), 420, 548),
    put(wardrobe({ width: 170, height: 320, colour: '#7CC7B0' }), 800, 560),
    put(desk({ width: 210, height: 118 }), 600, 560),
    put(rug({ width: 520, height: 108, colour: '#FFB9CC' }), 500, 690),
    put(poster('密室', { turn: -5 }), 700, 190),
    put(carton(), 190, 600),
    beams('M0,330L1000,250M0,420L1000,600M0,600L1000,330M150,0L330,780M900,0L690,780', [
      [330, 250],
      [610, 530],
      [720, 405],
    ]),
  ),
  bgscene2: scene(
    room(),
    ...toys,
    put(cabinet({ width: 180, height: 110, rows: 2 }), 820, 560),
    put(rug({ width: 560, height: 108 }), 500, 690),
    beams('M0,380L1000,560M0,560L1000,420M180,0L260,780', [
      [300, 434],
      [760, 517],
    ]),
  ),
  bgscene3: scene(
    room(),
    ...toys,
    put(desk({ width: 200, height: 118 }), 800, 556),
    put(rug({ width: 560, height: 112, colour: '#A58BF2' }), 480, 690),
    beams('M0,250L1000,400M860,0L740,780', [[250, 288]]),
  ),
  trapped: live('chengNuo', { mood: 'scared', look: 1 }),
  trapped2: live('xuKe', { mood: 'doubt', pose: 'crossed', look: -1 }),
  hurt: live('xuKe', { mood: 'cry', pose: 'sit' }),
  thinker: live('chengNuo', { mood: 'doubt', pose: 'think', look: -1 }),
  guo: cast('chengGuo', { mood: 'shy', pose: 'cheeks', wears: ['flour'], look: -1 }),
  shelf: shelf([onFeet(prop('books', 60)), onFeet(prop('teddy-bear', 56))], { width: 260 }),
  bucket: prop('bucket', 92),
  role1: acting(
    'chengNuo',
    { mood: 'doubt' },
    { animation: 'think', animation2: 'shocked', animation3: 'hit', animation4: 'burnt' },
  ),
  baozha: effect('smoke'),
  spine1: tool('broom'),
  spine2: tool('hammer'),
  spine3: tool('scissors'),
  spine4: tool('magnet'),
  tool1: prop('broom', 120),
  tool2: prop('hammer', 100),
  tool3: prop('scissors', 100),
  tool4: prop('magnet', 100),
  book: prop('notebook', 70, { turn: 12 }),
  page: note(['剧本', '嫂子假装扭脚', '哥肯定会背'], { width: 300 }),
  pocket: cel('M-26,-16H26L22,22Q0,30 -22,22z', '#5A6A8C', { line: 3.5 }),
  1: prop('knot', 96),
  2: at(wardrobe({ width: 170, height: 320, colour: '#7CC7B0' }), 0, 0, { scale: 0.3 }),
  3: clock,
  4: prop('locked', 66),
  11: prop('foot', 70),
  12: photo(prop('couple-with-heart', 40)),
  13: prop('droplet', 60),
  14: prop('teddy-bear', 62),
  15: prop('notebook', 70),
  banner: card.below(
    [
      card.ground('plain', '#5FAF98'),
      line('M151,0V104M24,0V86H134V0M168,0V86H278V0', '#3F8672', 5),
      [cel(ellipse(0, 0, 7), C.yellow, { line: 3 }), 138, 44],
      [cel(ellipse(0, 0, 7), C.yellow, { line: 3 }), 164, 44],
    ],
    104,
    '#E8B27C',
    [cast('chengGuo', { shadow: false }), 92, 156, { scale: 1.1 }],
    [prop('t-rex', 80), 232, 130],
  ),
});
