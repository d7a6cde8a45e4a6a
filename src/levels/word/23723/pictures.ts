/** Before No. 9: a door so clean that only what ran into it shows where it is, and a bench full of red noses. */
import {
  anchors,
  at,
  type CastName,
  cat,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  hand,
  head,
  headwear,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  put,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const SMEAR = '#5F86A0';
const smear = (shape: string, width = 8) => line(shape, SMEAR, width);
/** What each of them has left on the glass, and where: together they look at us. */
const PRINTS: readonly (readonly [print: Drawing, x: number, y: number])[] = [
  [smear(ellipse(0, 0, 24) + ellipse(0, 0, 12), 7), 0, 24],
  [smear('M-74,10Q0,-18 74,10', 14), 0, -62],
  [stack(smear(ellipse(0, 0, 38, 20), 10), fill(ellipse(0, 2, 22, 8), SMEAR)), 0, 84],
  [smear(ellipse(-48, 0, 24) + ellipse(48, 0, 24), 9), 0, -18],
  [fill([-20, 8].flatMap((x) => [-20, 8].map((y) => roundRect(x, y, 13, 13, 2))).join(''), SMEAR), -88, 40],
  [line('M-24,0L-6,20L28,-22', '#E0453A', 10), 88, 38],
  [words('三块', 36, { colour: SMEAR }), 88, 94],
  [smear('M-84,14Q-60,-20 -34,4T16,-2T84,8M-60,-10Q-30,-34 0,-16T64,-18', 8), 0, -102],
];
const face = PRINTS.map(([print, x, y]) => at(print, x, y));
const bump = cel(ellipse(0, 8, 13, 11), '#F0523A', { line: 4 });
const noodles = stack(line('M-34,-8q8,18 0,36M-18,-16q8,26 0,58M2,-16q8,22 0,50M20,-14q8,24 0,44', '#F5D98A', 8), bump);
const flat = stack(cel(ellipse(0, 0, 74, 13), '#8A5A3C'), cel('M-40,-4Q0,-22 40,-4z', '#A06A48'));
const lens = (side: number) =>
  stack(line(`M${side * 20},-6H${side * 46}`, '#3D2436', 7), cel(ellipse(0, 0, 22, 18), '#3A3552'));
/** It once had four. */
const chairOfThree = stack(
  cel(roundRect(-40, -96, 80, 60, 8), '#C98A4E'),
  cel(roundRect(-46, -34, 92, 20, 6), '#D9A066'),
  cel(roundRect(-42, -14, 14, 52, 4), '#A9744A'),
  cel(roundRect(-8, -14, 14, 46, 4), '#A9744A'),
);

/** Who sits on the bench, from left to right, and what the door did to them. */
const PATIENTS: readonly (readonly [who: CastName, look: PersonOptions, hat?: Drawing])[] = [
  ['rider', { pose: 'hold', bears: { face: noodles }, holds: [undefined, prop('bowl-with-spoon', 84)] }],
  ['duanAn', { armsDo: ['shrug', 'stand'], wears: ['moustache'], bears: { face: bump } }, flat],
  ['boss', { mood: 'shock', armsDo: ['shrug', 'stand'], bears: { face: bump } }],
  ['jiaHao', { armsDo: ['shrug', 'stand'], bears: { face: bump }, holds: [lens(1), lens(-1)] }],
  ['grandpa', { pose: 'hold', bears: { face: bump }, holds: [undefined, chairOfThree] }],
  ['teacher', { pose: 'hips', bears: { face: stack(line('M26,-44L8,-26L-22,-62', '#E0342A', 9), bump) } }],
  ['landlady', { pose: 'hips' }, at(prop('ledger', 92, { turn: -10 }), 0, 96)],
  ['thief', { mood: 'shy', pose: 'hold', bears: { face: bump }, holds: [prop('sponge', 64), undefined] }],
];
const topOf = (look: PersonOptions) => -anchors(look).hair[1];
const crutch = (turn: number) => prop('crutch', 170, { turn });
/** How each of them bears it while waiting. */
const BEARING: readonly PersonOptions[] = [
  { pose: 'cheeks', tilt: -8 },
  { pose: 'hips', tilt: 9 },
  { armsDo: ['stand', 'think'], tilt: -10 },
  { pose: 'ears', tilt: 6 },
  { pose: 'crossed', tilt: -5, holds: [] },
  { armsDo: ['think', 'stand'], tilt: 10 },
  { pose: 'hips', tilt: -7 },
  { pose: 'cheeks', tilt: 8 },
];
const waiting = ([who, look, hat]: (typeof PATIENTS)[number], i: number) => {
  const one: PersonOptions = { ...LOOKS[who], mood: 'dizzy', ...look, holds: [], armsDo: [], ...BEARING[i] };
  return stack(person(one), hat && at(hat, 0, topOf(one)));
};
const plaster = (size: number, turn = 0) => prop('adhesive-bandage', size, { turn });
const patched = (who: CastName, turn: number, look: PersonOptions) => {
  const one: PersonOptions = { ...LOOKS[who], mood: 'laugh', ...look };
  return stack(person(one), at(plaster(52, turn), 0, -anchors(one).eyes[1] - 30));
};
/** Six on the bench, each as badly off as the door allows. */
const bench = stack(
  cel(roundRect(-390, -20, 780, 40, 12), '#A9673F'),
  [
    patched('duanAn', 20, { pose: 'sit', armsDo: ['wave', 'sit'], tilt: -6 }),
    patched('boss', 70, { pose: 'sit', mood: 'cry', armsDo: ['sit', 'think'], tilt: 8 }),
    patched('jiaHao', -30, { pose: 'sit', armsDo: ['sit', 'wave'] }),
    patched('grandpa', 40, { pose: 'sit', mood: 'sleep', armsDo: ['sit', 'sit'], tilt: 14 }),
    patched('teacher', -50, { pose: 'sit', mood: 'angry', armsDo: ['crossed', 'crossed'] }),
    patched('landlady', 10, { pose: 'sit', armsDo: ['sit', 'point'], tilt: -6 }),
  ].map((one, i) => at(one, i * 119 - 298, anchors({ pose: 'sit' }).lap[1] * 0.74, { scale: 0.74 })),
  at(crutch(10), 60, -14),
  at(crutch(-8), -176, -10),
);

const bricks = Array.from({ length: 40 }, (_, i) => path`M${(i * 217) % 1000},${60 + ((i * 83) % 640)}h34`).join('');
const wall = (height: number) => stack(fill(path`M0,0H1000V${height}H0z`, '#EFB48E'), line(bricks, '#D9946C', 9));
/** The way in; whether there is a door in it, nobody can tell. */
const entrance = (height: number) =>
  stack(
    cel(path`M-166,0V${-height}H166V0z`, '#3F8F86'),
    fill(path`M-144,0V${22 - height}H144V0z`, '#FFF3D0'),
    fill('M-144,0V-36H144V0z', '#E9C08F'),
    line('M-144,-36H144', '#B98250', 5),
  );
const street = ownScene(
  wall(780),
  fill('M0,612H1000V780H0z', '#B9A9C9'),
  line('M0,612H1000', '#7A5468', 8),
  put(entrance(372), 500, 620),
  cel('M296,246L330,196H700L744,246z', '#4A5F9A', {
    inside: line('M376,196L356,246M440,196L430,246M500,196V246M566,196L580,246M632,196L660,246', '#34457A', 6),
  }),
  cel(roundRect(150, 650, 700, 44, 10), '#A9673F'),
);

/** It has had eight of them. */
const doorInBed = stack(
  at(patched('rider', 30, { pose: 'cheer', mood: 'shy', tilt: -10 }), -158, -350, { scale: 0.74 }),
  at(patched('thief', -30, { pose: 'cheer', mood: 'shy', tilt: 10 }), 166, -350, { scale: 0.74 }),
  cel(roundRect(-206, -520, 412, 420, 40), '#C98A4E'),
  cel(roundRect(-176, -486, 352, 190, 46), '#FFFFFF'),
  cel(roundRect(-140, -610, 280, 560, 10), '#3F8F86'),
  fill(roundRect(-122, -592, 244, 524, 4), '#D6F3FF'),
  at(stack(face.filter((_, i) => i !== 5)), 0, -416, { scale: 1.05 }),
  [
    [-92, -560, 20],
    [88, -566, -24],
    [-108, -478, 84],
    [110, -470, 70],
    [34, -492, 12],
    [68, -318, -20],
    [106, -306, 30],
    [-100, -310, -14],
  ].map(([x = 0, y = 0, turn]) => at(plaster(52, turn), x, y)),
  at(centred(headwear('icePack')), 0, -618),
  cel('M-222,-262Q0,-296 222,-262V0H-222z', '#E8605A', {
    inside: line('M-216,-150Q0,-180 216,-150M-216,-70Q0,-98 216,-70', '#FFD9A0', 11),
  }),
  cel('M-222,-262Q0,-296 222,-262V-214Q0,-248 -222,-214z', '#FFFFFF'),
);

export default pictures('f23723', {
  bg: street,
  ...Object.fromEntries(face.map((print, i) => [`print${i + 1}`, print])),
  ...Object.fromEntries(PATIENTS.map((one, i) => [`seat${i + 1}`, waiting(one, i)])),
  number: plaque('9号', 34, { width: 92, height: 54, colour: '#3F6FC8' }),
  cat: cat('lie', { look: -1 }),
  plaster: plaster(50),
  gag: plaster(84),
  boy: rival('doctor', { pose: 'crossed', look: 1 }, { head: ['doubt', 'shock', 'smug', 'scared'] }),
  ...Object.fromEntries(
    PATIENTS.map(([who, look, hat], i) => [
      `ren${i + 1}`,
      rival(who, { mood: 'dizzy', look: -1, ...look }, {}, hat && { worn: ['hair', hat] }),
    ]),
  ),

  ward: ownScreen(
    wall(1750),
    fill('M0,1030H1000V1750H0z', '#B9A9C9'),
    line('M0,1030H1000', '#7A5468', 8),
    put(entrance(600), 226, 1036, { scale: 0.92 }),
  ),
  inBed: doorInBed,
  guest: cat('sit', { mood: 'shock', look: 1 }),
  listens: rival('doctor', {
    mood: 'sad',
    look: -1,
    wears: ['glasses', 'stethoscope'],
    armsDo: [{ to: [-126, 300] }, 'hips'],
    holds: [cel(ellipse(0, 0, 17), '#C9CFE2')],
  }),
  points: rival('chengGuo', { mood: 'laugh', look: 1, armsDo: ['hips', 'point'] }),
  row: bench,
  head1: head(LOOKS.doctor),
  head2: head(LOOKS.thief),
  banner: poster(
    '#7FC3DC',
    'plain',
    [head({ ...LOOKS.rider, mood: 'dizzy' }), 151, 92, { scale: 1.26 }],
    [cel(ellipse(0, 0, 30, 19), '#F0A58A'), 151, 116],
    [hand('open', { size: 1 }), 34, 138, { turn: -34 }],
    [hand('open', { size: 1 }), 268, 138, { turn: 34, flip: true }],
    [fill('M30,190L150,-10H196L76,190zM150,190L270,-10H288L168,190z', '#FFFFFF', { opacity: 0.42 }), 0, 0],
    [line('M8,-10V190M294,-10V190', '#5A7F96', 14), 0, 0],
  ),
});
