/** A Friday from eleven to six: one face for every hour. */
import {
  at,
  C,
  card,
  cast,
  cel,
  clipTo,
  dressUp,
  ellipse,
  fill,
  type Garment,
  line,
  live,
  longTable,
  officeChair,
  onFeet,
  type PersonOptions,
  type Place,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  row,
  scene,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

/** Seven hours, each somewhere else: in the lift, in the canteen, at the desk, and so on until the lamps burn. */
const HOURS: readonly Place[] = [
  place('stairs.cabin'),
  place('restaurant.hatch', { open: ['hatch'], wall: '#E6F0DC', things: 'furniture' }),
  place('officeFloor.desk', { without: ['screen', 'lamp'] }),
  place('officeFloor.meeting', { signs: ['方向'], without: ['chairRight', 'chairRightFar'] }),
  place('officeFloor.lobby', { open: ['lift'], move: { lift: [-110, 0] }, without: ['turnstile', 'sofa'] }),
  place('stage.hall', {
    without: ['moon', 'treeLeft', 'treeRight', 'microphone'],
    accent: '#4F6FB8',
  }),
  place('officeFloor.desks', { time: 'night', count: 3 }),
];
const nearDesk = clipTo(scene(place('officeFloor.desk')), 'M-504,128L-430,120H430L504,226V396H-504z');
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
const coat_ = cel(
  'M-84,-34Q-60,-56 -30,-58Q0,-46 30,-58Q60,-56 84,-34L112,116Q92,132 74,118L66,40V160H-66V40L-74,118Q-92,132 -112,116z',
  '#FFE066',
  { inside: line('M0,-50V160M-66,40L-60,0M66,40L60,0', '#E0A020', 5) },
);
/** Six o'clock, seen from behind the one who called them all. */
const seated = (x: number, y: number, colour: string, scale = 1) =>
  put(stack(officeChair({ width: 130, colour }), at(paperFace, 0, -232)), x, y, { scale });
const allThere = at(
  scene(
    place('officeFloor.meeting', {
      time: 'night',
      signs: ['短会'],
      without: ['throne', 'chairLeft', 'chairRight', 'chairLeftFar', 'chairRightFar', 'table'],
    }),
    seated(394, 560, '#5B7FD0', 0.8),
    seated(606, 560, '#6CBFA8', 0.8),
    put(longTable({ colour: '#C98A5E' }), 500, 760),
    seated(250, 620, '#E59A8B', 0.92),
    seated(750, 620, '#5B7FD0', 0.92),
    seated(180, 740, '#6CBFA8', 1.1),
    seated(820, 740, '#E59A8B', 1.1),
    put(cast('boss', { back: true }), 500, 1010, { scale: 1.25 }),
  ),
  0,
  0,
  { scale: 0.75 },
);
/** He is everywhere, too. */
const BOSS: readonly PersonOptions[] = [
  { mood: 'happy', pose: 'salute' },
  { mood: 'happy', pose: 'eat' },
  { back: true },
  { mood: 'talk', pose: 'point' },
  { mood: 'happy', holds: [prop('teacup-without-handle', 50)] },
  { mood: 'laugh', pose: 'cheer', holds: [undefined, prop('microphone', 60)] },
  { mood: 'love', pose: 'hold', wears: ['moustache', ['scarf', '#9B78F0']] },
];
const her = (name: string, garments: Readonly<Record<string, Garment>>) =>
  dressUp(name, 'xuKe', { mood: 'sleep', face: { signs: [] }, outfit: 'shirt', look: 1 }, garments);

export default pictures('f23510', {
  ...Object.fromEntries(
    HOURS.map((where, i) => [
      `bg${i}`,
      scene(
        where,
        i === 6 && put(officeChair({ width: 190 }), 430, 664),
        i === 5 && put(words('自愿', 84, { colour: '#B5A6E8' }), 552, 250),
      ),
    ]),
  ),
  ...Object.fromEntries(BOSS.map((look, i) => [`hao${i}`, live('boss', { look: -1, ...look })])),
  desk: nearDesk,
  ...her('p0', {
    1: { face: { eyes: 'wide', mouth: 'grin', signs: [] } },
    2: ['leftHand', folder],
    3: ['rightHand', prop('hot-beverage', 54)],
  }),
  ...her('p1', { 4: { mood: 'smug' }, 5: ['hair', at(sticks, 44, 20, { turn: 30 })], 6: ['leftHand', calculator] }),
  ...her('p2', {
    7: { face: { eyes: 'open', brow: 14, mouth: 'small', signs: ['zzz'] } },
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
  8: onFeet(prop('open-book', 130)),
  10: onFeet(recorder),
  22: paperFace,
  23: coat_,
  25: steaming(prop('teacup-without-handle', 56)),
  faces: allThere,
  banner: card.whole(
    '#7F8FD0',
    stack(cel(roundRect(-110, -50, 220, 190, 30), '#4F6FB8'), at(paperFace, 0, -10, { scale: 1.3 })),
    { y: 92 },
  ),
});
