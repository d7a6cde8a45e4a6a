/** A city roof at supper time: heaven's canteen has served dew for five thousand years. */
import {
  aerial,
  at,
  C,
  card,
  cel,
  counter,
  dressUp,
  ellipse,
  guest,
  head,
  line,
  overEdge,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  tiledRoof,
  waterTank,
  words,
} from '../../../../kit/index.ts';

const GIRL: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'delivery' };
const rocket_ = prop('rocket', 120, { turn: 45 });
const scooter = prop('motor-scooter', 170);
const flying = stack(scooter, at(rocket_, -70, -20, { scale: 0.9 }), prop('fire', 54, { x: -146, y: -14, turn: -90 }));
const box_ = stack(cel(roundRect(-42, -38, 84, 76, 9), C.yellow), at(words('热', 42), 0, 2));
const map_ = stack(
  cel(roundRect(-38, -30, 76, 60, 5), '#2F3F86'),
  [
    [-22, -12],
    [-4, 6],
    [14, -8],
    [26, 12],
  ].map(([x = 0, y = 0]) => prop('star', 16, { x, y, line: 2 })),
  line('M-22,-12L-4,6L14,-8L26,12', '#FFFFFF', 2.5),
);
const steps_ = stack(cel('M-56,14C-76,-4 -50,-24 -34,-16C-28,-36 8,-36 14,-18C38,-30 66,-8 52,14z', '#FFFFFF'));
const drone = stack(
  line('M-46,-16H46', '#3D2436', 9),
  [-46, 46].map((x) => cel(ellipse(x, -26, 26, 6), '#BFE8F8', { line: 3.5 })),
  cel(roundRect(-22, -16, 44, 28, 9), '#57537A'),
  cel(ellipse(0, -2, 7), C.red, { line: 3 }),
);
const geese = stack(
  [
    [0, 0],
    [-44, 18],
    [44, 18],
  ].map(([x = 0, y = 0]) => prop('goose', 52, { x, y })),
);
const dragonfly = stack(
  line('M0,-20V50', '#3D2436', 11),
  line('M0,-20V50', '#8FBF5A', 5),
  cel(path`M-50,-26Q-20,-40 0,-20Q20,-2 50,-16Q20,-4 0,-20Q-20,-38 -50,-26z`, '#8FBF5A'),
  cel(ellipse(0, -20, 8), '#5C9A40', { line: 3 }),
);

/** Open for five thousand years, and nothing hot to eat. */
const canteen = stack(
  [-44, 44].map((x) => cel(roundRect(x - 7, -92, 14, 94, 3), '#C8364A', { line: 3.5 })),
  at(head({ strong: true, hair: 'topknot', wears: ['longBeard'], mood: 'sad', look: -1 }), 0, -46, { scale: 0.34 }),
  at(tiledRoof(136, 34), 0, -86),
  cel('M-104,26C-124,0 -92,-22 -70,-12C-56,-34 -18,-30 -6,-14C12,-34 50,-32 58,-12C88,-24 122,4 98,26z', '#FFFFFF'),
  cel(roundRect(-40, -8, 80, 32, 5), '#FFE07A', { line: 3.5 }),
  at(words('食堂', 26), 0, 9),
);

/** Rungs that end in mid-air. */
const rungs = stack(
  line('M-26,-150V130M26,-150V130', '#3D2436', 15),
  line('M-26,-150V130M26,-150V130', '#D9A066', 8),
  line('M-26,-120H26M-26,-70H26M-26,-20H26M-26,80H26', '#3D2436', 13),
  line('M-26,-120H26M-26,-70H26M-26,-20H26M-26,80H26', '#D9A066', 6),
  cel(roundRect(-48, -8, 96, 50, 6), '#FFF6E3'),
);
/** They have just had the first hot meal in five thousand years. */
const GODS: readonly PersonOptions[] = [
  { age: 'old', hair: 'topknot', wears: ['longBeard'], mood: 'happy' },
  { sex: 'f', hair: 'bun', mood: 'love' },
  { strong: true, hair: 'topknot', mood: 'happy', skin: 'tan' },
  { age: 'old', hair: 'bald', mood: 'laugh', wears: ['goatee'] },
];
/** Five stars to choose from; ships need the one in the north. */
const lamps = stack(
  [
    [-290, 230],
    [-150, 130],
    [0, 190],
    [150, 120],
    [290, 220],
  ].map(([x = 0, y = 0], i) =>
    stack(
      line(path`M${x},-80V${y}`, '#F2D27A', 4),
      prop('star', 104, { x, y: y + 44 }),
      i === 3 && stack(at(cel(roundRect(-44, -20, 88, 40, 6), '#FFF6E3'), x, y - 34), at(words('在用', 28), x, y - 32)),
    ),
  ),
);

export default pictures('f23880', {
  bg: scene(
    place('rooftop.flat', { time: 'evening', things: 'none', size: 'full' }),
    put(waterTank({ width: 150 }), 690, 987),
    put(aerial(170), 330, 967),
    put(canteen, 700, 640, { lit: true, scale: 1.5 }),
  ),
  ...dressUp(
    'girl',
    '外卖员',
    { sex: 'f', hair: 'tail', outfit: 'delivery', mood: 'shock', beams: 'laugh' },
    { 1: 'helmet', 2: ['highScarf', '#E8455E'], 4: ['leftHand', map_], 7: ['lap', at(flying, 0, 70)] },
  ),
  boy: guest('小男孩', { age: 'child', hair: 'spiky', outfit: 'kid', mood: 'happy', pose: 'point', look: 1 }),
  bike: scooter,
  puff: steps_,
  upright: prop('rocket', 130, { turn: -45 }),
  ladder: stack(rungs, at(words('维修中', 24), 0, 20)),
  magpie: prop('black-bird', 64),
  7: flying,
  3: box_,
  5: stack(
    cel(roundRect(-24, -40, 48, 80, 8), '#5CB878'),
    prop('high-voltage', 34, { y: -12 }),
    line('M24,16C60,20 30,60 64,56', '#3D2436', 8),
    line('M24,16C60,20 30,60 64,56', '#F2C14E', 4),
  ),
  6: steps_,
  77: rocket_,
  8: drone,
  9: geese,
  10: dragonfly,
  heaven: scene(place('clouds', { time: 'night', size: 'full', things: 'none' })),
  gods: overEdge(counter({ width: 720 }), GODS, { up: 0.9, scale: 0.9 }),
  lamps,
  zao: guest('灶王', {
    strong: true,
    as: 'courtier',
    wears: ['longBeard'],
    mood: 'laugh',
    look: 1,
    holds: [undefined, steaming(prop('curry-rice', 70))],
  }),
  flier: guest('外卖员二', {
    ...GIRL,
    mood: 'love',
    look: 1,
    wears: ['helmet', ['highScarf', '#E8455E']],
    armsDo: [undefined, { to: [118, 372] }],
  }),
  banner: card.plain(
    '#5A6FC0',
    [flying, 150, 96, { scale: 0.95, turn: -18 }],
    [prop('cloud', 96), 250, 40],
    [prop('cloud', 80), 44, 150],
    [prop('star', 40), 50, 40],
  ),
});
