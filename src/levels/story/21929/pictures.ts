/** The staff room of a haunted house, ten minutes before a wedding. */
import {
  at,
  bottle,
  bunting,
  C,
  card,
  cel,
  cubicleCurtain,
  door,
  ellipse,
  fill,
  guest,
  head,
  line,
  note,
  onFeet,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  shelf,
  shopSign,
  skeleton,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

const hearts = stack(
  cel(roundRect(-36, -14, 72, 44, 12), '#FFD9E4', { line: 4 }),
  [-18, 4, 24].map((x, i) => fill(`M${x},${8 + (i % 2) * 8}l-7,-8q0,-7 7,-4q7,-3 7,4z`, '#E0303F')),
);
const groom: PersonOptions = { as: 'groom', mood: 'shy', face: {}, armsDo: ['hips', 'hips'] };
const priest: PersonOptions = {
  hair: 'none',
  outfit: 'robe',
  colour: '#F2C14E',
  legs: '#F2C14E',
  mood: 'smug',
  pose: 'wave',
};
const lady: PersonOptions = {
  sex: 'f',
  hair: 'long',
  skin: '#E3E6FA',
  outfit: 'gown',
  mood: 'calm',
  pose: 'stand',
  shoes: 'bare',
};
const deco = [
  put(prop('bat', 80), 240, 130),
  put(prop('bat', 60), 720, 110),
  put(prop('jack-o-lantern', 100), 150, 690),
  put(prop('spider-web', 130), 850, 90),
];
const staff = () =>
  scene(
    place('washroom.lockers', {
      things: 'furniture',
      time: 'evening',
      wall: '#B9A6D9',
      floor: '#8F7FC0',
      without: ['bench', 'scales'],
    }),
    put(shopSign('员工专用', { width: 210 }), 500, 190),
    ...deco,
  );
const stall = (open: boolean) => cubicleCurtain({ width: 170, height: 330, ...(open ? {} : {}) });
const annex = scene(
  place('washroom.lockers', {
    things: 'none',
    time: 'evening',
    wall: '#9FB3A6',
    floor: '#7F9488',
    without: ['window'],
  }),
  put(
    cel(roundRect(-110, -350, 220, 352, 8), '#6F8F86', {
      inside: stack(line(roundRect(-92, -330, 184, 310, 6), '#557068', 5)),
    }),
    520,
    540,
  ),
  put(prop('spider-web', 150), 200, 120),
  put(skeleton(), 750, 566),
  put(note(['已下班'], { width: 96, height: 50, turn: -5 }), 744, 408),
  put(
    shelf([prop('crystal-ball', 70), prop('jack-o-lantern', 76), prop('skull', 60)].map(onFeet), { width: 250 }),
    236,
    300,
  ),
  put(bunting(900, 40, [C.purple, C.orange, '#3D2436']), 500, 60),
);
const scratches = line('M-50,-40L-30,40M-22,-46L-2,36M6,-42L26,40M34,-36L52,30', '#3D2F3A', 7);
const curl = stack(line('M-60,30Q-40,-10 -10,10Q20,30 50,-20', '#3D2436', 5));
export default pictures('f21929', {
  bgway: scene(
    place('fair.funfair', { time: 'evening' }),
    put(door({ width: 160, height: 300, colour: '#6F4FC0' }), 500, 560),
    put(shopSign('闲人免进', { width: 190, colour: '#3D2F55' }), 500, 236),
    put(prop('ghost', 90), 650, 330),
  ),
  bgman: staff(),
  bgcubicle: annex,
  bgstage: scene(
    place('stage.hall', { time: 'night' }),
    put(person({ as: 'groom', skin: '#E3E6FA', mood: 'shock', pose: 'up' }), 500, 620, { scale: 0.94 }),
    put(person({ ...priest, mood: 'laugh' }), 300, 620, { scale: 0.8 }),
    put(person({ ...lady, mood: 'happy', pose: 'cheer' }), 700, 620, { scale: 0.8 }),
  ),
  bgpowder: scene(
    place('washroom.lockers', { things: 'furniture', time: 'evening', wall: '#B9A6D9', floor: '#8F7FC0' }),
    put(prop('spider-web', 130), 850, 90),
    put(person({ as: 'groom', skin: '#E3E6FA', mood: 'shock', pose: 'stand' }), 590, 720, { scale: 1.05 }),
    put(
      person({
        ...lady,
        mood: 'happy',
        armsDo: [undefined, { to: [150, 300] }],
        holds: [undefined, prop('paintbrush', 70)],
      }),
      410,
      720,
      { scale: 1.05 },
    ),
  ),
  bggrip: scene(
    place('washroom.lockers', {
      things: 'none',
      time: 'evening',
      wall: '#9FB3A6',
      floor: '#7F9488',
      without: ['window'],
    }),
    put(cel(roundRect(-120, -400, 240, 402, 8), '#2F2A45'), 660, 620),
    put(skeleton(), 680, 620, { scale: 1.2 }),
    put(stack(person({ as: 'groom', mood: 'shock', pose: 'run', look: 1 }), at(hearts, 0, -130)), 400, 720, {
      scale: 1.05,
    }),
  ),
  bgout: scene(
    place('park', { time: 'evening' }),
    put(stack(person({ as: 'groom', back: true }), at(hearts, 0, -140)), 400, 716, { scale: 0.9 }),
    put(stack(person({ as: 'bride', back: true }), at(hearts, 0, -150)), 600, 716, { scale: 0.9 }),
    put(prop('musical-notes', 80), 760, 220),
  ),
  groom: repaired('新郎', groom, {}, { shorts: ['lap', hearts] }),
  priest: repaired(
    '道长',
    priest,
    {},
    {
      cap: ['hair', stack(line('M-62,26Q0,14 62,26', '#C98F6A', 5), cel('M56,18L78,4L66,32z', '#FBCBA6', { line: 4 }))],
    },
  ),
  lady: guest('赤脚女士', lady),
  stall: stall(false),
  robe: cel('M-42,-46H42L52,50Q0,62 -52,50z', '#F7D06A', { line: 4, inside: line('M0,-46V54', '#D9A441', 5) }),
  sleeve: cel(roundRect(-18, -38, 36, 74, 14), '#F4F2FF', { line: 4 }),
  wall: stack(
    fill(roundRect(-100, -120, 200, 240, 10), '#B9A6D9', { opacity: 0.01 }),
    line('M0,-118V118', '#3D2436', 7),
    line('M7,-118V118', '#FFF2A8', 5),
  ),
  glass: window({ width: 170, height: 110, time: 'evening' }),
  21: scratches,
  22: stack(
    fill(ellipse(0, 0, 62, 17), '#D8303F'),
    fill(ellipse(50, 14, 12, 5), '#D8303F'),
    at(bottle('酱', { height: 62, colour: '#E0453A' }), -30, -14, { turn: 76 }),
  ),
  23: stack(
    cel(ellipse(0, 6, 26, 13), '#E3E6FA', { line: 4 }),
    [-18, -8, 2].map((x) => cel(ellipse(x, 16, 5), '#E3E6FA', { line: 2.5 })),
  ),
  24: stack(cel(roundRect(-100, -14, 200, 30, 4), '#2F2A45', { line: 4 }), prop('sparkles', 24, { line: 2.5 })),
  25: stack(
    cel(roundRect(-26, -46, 52, 92, 3), '#FFE08A', { line: 4 }),
    at(words('午休', 22, { colour: '#D8303F' }), 0, -16),
    at(words('勿扰', 22, { colour: '#D8303F' }), 0, 14),
  ),
  26: stack(cel(ellipse(0, 4, 28, 13), '#8FD0F2', { line: 4 }), line('M-22,8H20', '#FFFFFF', 4)),
  27: prop('locked', 60),
  28: stack(prop('dragon-face', 46)),
  29: line('M-12,-26q10,10 0,20q-8,10 4,22M8,-24q8,12 0,22', '#D8303F', 6),
  30: at(head({ hair: 'none' }), 0, 0, { scale: 0.52 }),
  31: cel('M-70,-16H70L58,30L44,2L30,36L12,4L-4,34L-20,4L-38,32L-50,2L-64,26z', '#F4F2FF', { line: 4 }),
  40: stack(cel('M-30,-40Q0,-60 30,-40Q40,10 24,56Q0,40 -24,56Q-40,10 -30,-40z', '#43304A'), curl),
  banner: card.whole(
    '#8E7AC9',
    stack(person({ as: 'groom', back: true, pose: 'run' }), at(hearts, 0, -150, { scale: 1.1 })),
    { x: 140, y: 246, scale: 0.98 },
    [prop('ghost', 84), 252, 60],
  ),
});
