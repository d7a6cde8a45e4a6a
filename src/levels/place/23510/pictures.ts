/** A Friday from eleven to six: one face for every hour. */
import {
  at,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  fill,
  type Garment,
  line,
  live,
  type PlaceName,
  path,
  pictures,
  place,
  prop,
  roundRect,
  row,
  scene,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

const hours: readonly (readonly [PlaceName, 'day' | 'evening'])[] = [
  ['officeFloor.desks', 'day'],
  ['office', 'day'],
  ['officeFloor.desks', 'day'],
  ['officeFloor.meeting', 'day'],
  ['officeFloor.lobby', 'day'],
  ['officeFloor.meeting', 'evening'],
  ['office', 'evening'],
];
const folder = cel('M-38,-26H-8L0,-16H38V28H-38z', C.yellow, { inside: line('M-40,-8H40', '#E0A020', 4) });
const sticks = stack(
  [-4, 8].map((x) =>
    stack(line(path`M${x},40L${x * 2},-50`, '#3D2436', 9), line(path`M${x},40L${x * 2},-50`, '#D9974A', 4.5)),
  ),
);
const calculator = stack(
  cel(roundRect(-24, -34, 48, 68, 7), '#57537A'),
  cel(roundRect(-17, -27, 34, 16, 3), '#BFE8D0', { line: 3 }),
  [-10, 2, 14].flatMap((y) => [-11, 0, 11].map((x) => fill(ellipse(x, y + 4, 3.6), '#FFFFFF'))),
);
const collar = cel('M-40,-16Q0,4 40,-16L36,18Q0,36 -36,18z', '#F7F5FF', {
  inside: line('M-40,0Q0,20 40,0', '#D9D3EC', 5),
});
const recorder = stack(
  cel(roundRect(-40, -24, 80, 48, 8), '#43365C'),
  cel(ellipse(-16, 0, 12), '#FFFFFF', { line: 3 }),
  cel(ellipse(16, 0, 12), '#FFFFFF', { line: 3 }),
  at(words('哒哒', 22), 0, -42),
);
const spring_ = stack(
  line('M-14,-30q28,8 0,14t0,14t0,14t0,14', '#3D2436', 9),
  line('M-14,-30q28,8 0,14t0,14t0,14t0,14', '#C9C3D6', 4.5),
);
const marker = stack(cel(roundRect(-9, -20, 18, 56, 5), '#F7F27A'), cel('M-7,-20L-4,-36H4L7,-20z', '#5CC94C'));
const laser = stack(
  cel(roundRect(-8, -16, 16, 50, 5), '#43365C'),
  line('M0,-16L50,-90', C.red, 5),
  cel(ellipse(52, -92, 6), C.red, { line: 2 }),
);
const pie = stack(
  cel(ellipse(0, 0, 36), C.blue),
  cel('M0,0V-36A36,36 0 0 1 33,14z', C.yellow),
  cel('M0,0L33,14A36,36 0 0 1 -10,34z', C.red),
);
const clapBox = stack(cel(roundRect(-32, -20, 64, 46, 6), C.red), prop('clapping-hands', 40, { y: -30 }));
const paperFace = stack(
  cel(ellipse(0, 0, 66, 62), '#FFFBEF', {
    inside: stack(fill(ellipse(-24, -8, 7) + ellipse(24, -8, 7), '#3D2436'), line('M-22,18Q0,38 22,18', '#3D2436', 6)),
  }),
  at(cel(roundRect(-22, -9, 44, 18, 3), '#8FDDF5', { line: 3 }), 0, -58, { turn: -6 }),
);
const her = (name: string, garments: Readonly<Record<string, Garment>>) =>
  dressUp(name, 'xuKe', { mood: 'sleep', outfit: 'shirt', look: 1 }, garments);

export default pictures('f23510', {
  ...Object.fromEntries(hours.map(([where, time], i) => [`bg${i}`, scene(place(where, { time }))])),
  hao: live('boss', { mood: 'happy', pose: 'hips', look: -1 }),
  ...her('p0', {
    1: { face: { eyes: 'wide', mouth: 'grin', signs: [] } },
    2: ['leftHand', folder],
    3: ['rightHand', prop('hot-beverage', 54)],
  }),
  ...her('p1', { 4: { mood: 'smug' }, 5: ['hair', at(sticks, 44, 20, { turn: 30 })], 6: ['leftHand', calculator] }),
  ...her('p2', {
    7: { face: { eyes: 'open', brow: 14, mouth: 'small', signs: ['zzz'] } },
    8: ['belly', prop('open-book', 86)],
    9: ['neck', at(collar, 0, -6)],
  }),
  ...her('p3', {
    11: { face: { eyes: 'open', brow: -6, lift: 8, mouth: 'o' } },
    12: ['neck', spring_],
    13: ['rightHand', marker],
    14: ['leftHand', prop('notebook-with-decorative-cover', 66)],
  }),
  ...her('p4', {
    15: { mood: 'shock' },
    16: ['leftHand', prop('telephone-receiver', 58)],
    17: ['feet', row([prop('running-shoe', 50), prop('running-shoe', 50)], 4)],
  }),
  ...her('p5', { 18: { mood: 'love' }, 19: ['rightHand', laser], 20: ['leftHand', pie], 21: ['belly', clapBox] }),
  ...her('p6', { 22: ['face', paperFace], 23: { outfit: 'coat', colour: '#FFE066' } }),
  10: recorder,
  25: steaming(prop('teacup-without-handle', 56)),
  faces: stack(
    cel(roundRect(-340, -230, 680, 460, 20), '#D8E0F2'),
    [-220, 0, 220].flatMap((x) =>
      [-70, 130].map((y) =>
        stack(cel(roundRect(x - 76, y - 20, 152, 96, 16), '#4F6FB8'), at(paperFace, x, y - 40, { scale: 0.9 })),
      ),
    ),
  ),
  banner: card.whole(
    '#7F8FD0',
    stack(cel(roundRect(-110, -50, 220, 190, 30), '#4F6FB8'), at(paperFace, 0, -10, { scale: 1.3 })),
    { y: 92 },
  ),
});
