/** An old house in a thunderstorm, the candle an inch high. Something stands under the white cloth. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  note,
  path,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  steaming,
  tapeMeasure,
  words,
} from '../../../../kit/index.ts';

const armour = { outfit: 'armour', colour: '#F2C14E', legs: '#D9A02C' } as const;
const pan = stack(
  line('M26,-26L50,-50', '#3D2436', 15),
  line('M26,-26L50,-50', '#8A5A3C', 8),
  cel(ellipse(0, 0, 36), '#6E6A8C', { inside: cel(ellipse(0, 0, 26), '#57537A', { line: 2 }) }),
);
const sauce = stack(
  cel(roundRect(-18, -22, 36, 52, 8), '#D8452F'),
  cel(roundRect(-14, -34, 28, 14, 4), C.yellow, { line: 3 }),
  prop('hot-pepper', 26, { y: 4 }),
);
const eggs = stack(
  [
    [-28, 8],
    [-8, 12],
    [12, 8],
    [-18, -8],
    [4, -8],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 13, 16), '#B5713F', { line: 3 })),
);
const chopsticks = stack(
  [-5, 6].map((x) =>
    stack(line(path`M${x},60L${x * 2.4},-70`, '#3D2436', 9), line(path`M${x},60L${x * 2.4},-70`, '#D9974A', 4.5)),
  ),
);
const cane = stack(
  line('M0,-40V84', '#3D2436', 14),
  line('M0,-40V84', C.yellow, 7),
  cel(ellipse(0, -46, 15), C.yellow),
);
const lamp = stack(
  line('M0,20L-26,62M0,20L26,62M0,20V62', '#3D2436', 9),
  cel('M-40,-34L30,-46L40,18L-34,22z', '#4A4763'),
  cel(ellipse(-34, -6, 13, 30), '#FFF3A8'),
);
const bag_ = stack(
  cel(roundRect(-52, -20, 104, 40, 18), C.teal, { inside: line('M-26,-24v48M26,-24v48', '#FFFFFF', 6) }),
  cel(ellipse(-46, 0, 9, 18), '#1F8F88', { line: 3 }),
);
const bells = stack(
  line('M-250,0Q0,46 250,0', '#D8303F', 5),
  [-170, -60, 60, 170].map((x) => prop('bell', 40, { x, y: 34 - Math.abs(x) * 0.08 })),
);
const flour = stack(
  cel('M-30,-50H30L36,10H-36z', '#FFF6E3'),
  at(words('粉', 28), 0, -20),
  fill(ellipse(0, 22, 66, 14), '#FFFFFF', { opacity: 0.9 }),
);
const shade = silhouette(person({ ...LOOKS.ghost, pose: 'wave' }), '#251B3C');
const white = cel('M-66,90Q-70,-30 -40,-70Q0,-108 40,-70Q70,-30 66,90Q44,76 22,90T-22,90T-66,90z', '#EDEAF7', {
  inside: line('M-30,-50Q-44,20 -36,84M26,-54Q40,10 30,84', '#C9C3DE', 5),
});
const faces = [LOOKS.chengNuo, LOOKS.jiaHao, LOOKS.ghost, LOOKS.doctor, LOOKS.duanAn];

export default pictures('f23453', {
  bg: scene(
    place('countryHall.honour', { time: 'night', weather: 'rain', state: 'plain' }),
    put(prop('candle', 70), 500, 430, { lit: true }),
  ),
  ...dressUp(
    'nuo',
    'chengNuo',
    { mood: 'scared', look: 1 },
    { 24: ['leftHand', pan], 25: ['rightHand', sauce], 28: ['hair', at(chopsticks, 40, 20, { turn: 20 })] },
  ),
  ...dressUp(
    'hao',
    'jiaHao',
    { mood: 'scared', look: -1, beams: 'smug' },
    { 29: armour, 30: ['cape', '#E8303F'], 31: ['leftHand', cane] },
  ),
  ...dressUp(
    'shi',
    'doctor',
    { mood: 'doubt', beams: 'sleep' },
    { 33: ['earmuffs', '#FF86AE'], 36: ['chest', at(note(['没事'], { width: 66, height: 46 }), 0, 20)] },
  ),
  ...dressUp(
    'an',
    'duanAn',
    { mood: 'scared', look: -1, beams: 'shock' },
    { 37: ['rightHand', tapeMeasure(64)], 41: ['chest', at(prop('camera-with-flash', 66), 0, 40)] },
  ),
  26: steaming(prop('takeaway', 54)),
  27: eggs,
  32: bag_,
  34: steaming(prop('glass-of-milk', 48)),
  35: pillow(70),
  38: bells,
  39: flour,
  40: lamp,
  white,
  shadow: at(shade, 0, 0, { scale: 1.2 }),
  flash: stack(
    cel(roundRect(-300, -150, 600, 300, 10), '#FFFFFF'),
    fill(roundRect(-280, -130, 560, 236, 4), '#4A3F78'),
    faces
      .map((look, i) => head({ ...look, mood: i === 2 ? 'shy' : 'shock' }))
      .map((face, i) => at(face, (i - 2) * 112, i === 2 ? -4 : 26, { scale: 0.72 })),
  ),
  ghost: live('ghost', { mood: 'shy', wears: ['blanket'] }),
  banner: card.plain(
    '#3A2F6B',
    ...[LOOKS.chengNuo, LOOKS.doctor, LOOKS.jiaHao].map((look, i): [Drawing, number, number, { scale: number }] => [
      head({ ...look, mood: 'scared' }),
      62 + i * 90,
      120,
      { scale: 0.8 },
    ]),
    [head({ ...LOOKS.ghost, mood: 'happy' }), 246, 62, { scale: 0.72 }],
    [prop('candle', 60), 30, 40],
  ),
});
