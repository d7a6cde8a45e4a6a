/** The cheapest room in the house, and the richest lodger there is; he has tried to look like everybody else. */
import {
  at,
  banknote,
  bottle,
  C,
  cel,
  door,
  dyed,
  ellipse,
  fill,
  goldBar,
  guest,
  line,
  live,
  mat,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  springOnion,
  stack,
  waterCooler,
  window,
  words,
} from '../../../../kit/index.ts';

const gold = (x: number, y: number) => at(goldBar(58), x, y);
const drone = stack(
  line('M-52,-6L52,-6M-52,-6v-16M52,-6v-16', '#3D2436', 9),
  fill(ellipse(-52, -26, 32, 5) + ellipse(52, -26, 32, 5), '#9FB3D1', { opacity: 0.9 }),
  cel(ellipse(0, -2, 30, 18), '#FFFFFF', { inside: fill(ellipse(0, 2, 8), C.red) }),
  line('M-14,14L-6,38M14,14L6,38', '#3D2436', 3.5),
  at(springOnion(100), 4, 74, { turn: 62 }),
);
const server = stack(
  line('M-92,-30L-30,-58L24,-6', '#3D2436', 30),
  line('M-92,-30L-30,-58L24,-6', '#C9D3E2', 21),
  cel(ellipse(-30, -58, 17), C.yellow, { line: 4 }),
  cel(roundRect(-112, -54, 26, 50, 6), '#8FA3C4'),
  cel(roundRect(4, -8, 56, 11, 5), '#8FA3C4', { line: 4 }),
  prop('teacup-without-handle', 56, { x: 34, y: -30 }),
);
const curtain = cel(
  'M-134,-98H134Q126,-10 136,102Q100,110 68,100Q34,110 0,100Q-34,110 -68,100Q-100,110 -136,102Q-126,-10 -134,-98z',
  '#6FB9F2',
  {
    inside: line('M-84,-98Q-76,0 -86,100M-30,-98Q-22,0 -32,100M26,-98Q34,0 24,100M80,-98Q88,0 78,100', '#3F86C4', 4),
  },
);
const bathroom = stack(
  fill(roundRect(-78, -300, 156, 302, 6), '#BFE6E2'),
  line('M-78,-220H78M-78,-140H78M-78,-60H78M-26,-300V0M26,-300V0', '#9FD0CC', 3.5),
  line(roundRect(-78, -300, 156, 302, 6), '#3D2436', 5),
  cel(roundRect(-60, -196, 110, 11, 4), '#C98A4E', { line: 4 }),
);
const coil = stack(
  cel(ellipse(0, 12, 66, 22), '#E5E9F5', { inside: line(ellipse(0, 10, 50, 14), '#A9B3CC', 4) }),
  line('M0,6C12,6 12,-4 0,-4C-18,-4 -18,14 2,14C30,14 30,-10 0,-10C-38,-10 -34,20 4,20', '#3E9B5B', 6),
  line('M4,-12q-8,-14 2,-24q8,-10 0,-20', '#D9D3EC', 5),
);
const street = stack(
  line('M0,40V100', '#8E9BD0', 9),
  cel(roundRect(-56, -20, 112, 46, 8), '#3E7FD0'),
  at(words('财神路', 27, { colour: '#FFFFFF' }), 0, 4),
);
const washing = stack(
  line('M-66,-26Q0,-12 66,-26', '#3D2436', 4),
  [-32, 32].map((x, i) => at(banknote('100', { width: 62 }), x, 12 - (i % 2) * 5, { turn: 90 })),
  [-32, 32].map((x) => cel(roundRect(x - 4, -30, 8, 18, 3), C.yellow, { line: 3 })),
  prop('droplet', 18, { x: -26, y: 54, line: 3 }),
);
export default pictures('f22272', {
  bg: scene(
    place('oneRoom.room', { without: ['bath', 'wardrobe', 'fridge', 'window', 'wallpaper', 'stool'] }),
    put(window({ width: 270, height: 190 }), 400, 176),
    put(bathroom, 900, 506),
    put(mat(), 760, 610),
  ),
  god: guest('财神', {
    hair: 'short',
    outfit: 'vest',
    legs: '#4FA8A0',
    rolled: true,
    shoes: 'bare',
    wears: ['officialHat', 'longBeard'],
    mood: 'calm',
    pose: 'shrug',
  }),
  landlady: live('landlady', { mood: 'doubt', pose: 'hips', look: -1 }),
  curtain,
  crack: stack(
    fill('M-46,-4L-16,-24L6,-6L34,-30L52,6L20,14L2,34L-20,10z', '#6B4A52'),
    line('M-76,-30L-46,-4L-16,-24L6,-6L34,-30L70,-52M-20,10L-46,46M52,6L80,26', '#3D2436', 5),
  ),
  bathDoor: door({ width: 150, height: 296, colour: '#8FC3CF', glass: true }),
  1: stack(
    cel(roundRect(-32, -38, 64, 78, 10), C.red, { inside: line('M-20,-24L20,26M20,-24L-20,26', '#A8242F', 7) }),
    cel(roundRect(-10, -54, 30, 16, 5), '#3D4A6E', { line: 4 }),
  ),
  2: server,
  3: drone,
  4: stack(fill(roundRect(-70, -46, 140, 96, 12), '#6B4A52'), gold(-32, 26), gold(32, 26), gold(0, -2), gold(0, -30)),
  5: bottle('陈醋', { height: 88, colour: '#7A3B2C' }),
  6: stack(dyed(prop('toilet', 120), '#A8623C'), line('M-22,6Q0,20 26,6', '#FFE1A8', 3.5, { dash: '6 5' })),
  7: stack(waterCooler(), line('M-33,-112H33', C.yellow, 11)),
  8: stack(
    cel('M-52,14Q-40,-4 0,-2Q40,-4 52,14Q44,38 0,36Q-44,38 -52,14z', '#B8324A', {
      inside: fill(ellipse(0, 12, 26, 8), '#8A2238'),
    }),
    prop('egg', 48, { y: -10 }),
    prop('sparkles', 26, { x: 34, y: -28, line: 3 }),
  ),
  9: coil,
  10: washing,
  11: street,
  12: stack(prop('gem-stone', 78), prop('sparkles', 28, { x: 36, y: -26, line: 3 })),
  banner: poster(
    '#4FA8A0',
    'stripes',
    [washing, 190, 60, { scale: 1.15 }],
    [
      person({
        hair: 'short',
        shoes: 'bare',
        outfit: 'vest',
        wears: ['officialHat', 'longBeard'],
        pose: 'give',
        mood: 'calm',
        look: 1,
      }),
      74,
      344,
      { scale: 0.9 },
    ],
  ),
});
