/** A dream at three in the morning: whoever has to jump over the fence has been at it for hours. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  line,
  live,
  note,
  ownScene,
  pictures,
  poster,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const WOOL = '#FFF6E3';
const FACE = '#6B5578';
const LEGS = 'M-28,24V58M-10,30V60M12,30V60M28,24V58';
const shut = line('M38,-14q6,6 11,0M54,-14q5,6 10,0', '#FFFFFF', 3.5);
const tired = stack(
  fill(ellipse(44, -16, 6) + ellipse(59, -16, 6), '#FFFFFF'),
  fill(ellipse(45, -13, 3) + ellipse(60, -13, 3), '#3D2436'),
  line('M37,-20h14M53,-20h13', FACE, 6),
);
const sheep = (eyes = shut, wool = WOOL, legs = LEGS): Drawing =>
  stack(
    line(legs, '#3D2436', 14),
    line(legs, FACE, 6),
    cel(
      'M-54,12C-74,-4 -64,-32 -44,-30C-38,-54 -8,-56 0,-44C14,-58 42,-50 44,-30C62,-26 64,2 50,14C48,36 24,42 12,32C0,44 -24,42 -30,30C-46,36 -60,26 -54,12z',
      wool,
    ),
    cel(ellipse(32, -26, 12, 7), FACE, { line: 4 }),
    cel(ellipse(52, -12, 20, 25), FACE),
    cel('M34,-34C32,-52 48,-56 54,-46C66,-52 74,-40 66,-30C56,-24 42,-24 34,-34z', wool, { line: 4 }),
    eyes,
    line('M46,2q6,4 11,0', '#3D2436', 3),
  );
const fence = stack(
  [-120, 0, 120].map((x) => cel(roundRect(x - 10, -70, 20, 140, 6), '#C98A4E')),
  cel(roundRect(-160, -50, 320, 22, 8), '#E0AA6C'),
  cel(roundRect(-160, 0, 320, 22, 8), '#E0AA6C'),
);
const meadow = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#4B4A9C'),
  fill(ellipse(250, -230, 210), '#5D5CB2'),
  fill(ellipse(250, -230, 165), '#7473C6'),
  cel(ellipse(250, -230, 112), '#FFF2B8', {
    inside: fill(ellipse(215, -260, 24) + ellipse(290, -200, 32) + ellipse(226, -176, 13), '#F0DB92'),
  }),
  [
    [-430, -340],
    [-330, -300],
    [-120, -350],
    [-40, -280],
    [60, -340],
    [430, -330],
    [450, -190],
    [-200, -250],
    [-470, -210],
  ].map(([x = 0, y = 0], i) => fill(ellipse(x, y, 3 + (i % 3) * 1.5), '#FFF2B8')),
  cel('M-520,40C-380,-90 -200,-90 -40,0C120,-120 340,-110 520,-30V420H-520z', '#4F8F86', { shift: [0, 0] }),
  cel('M-520,160C-300,60 200,60 520,150V420H-520z', '#6DB287', { shift: [0, 0] }),
  line(
    'M-300,250l8,-16l8,16M120,320l8,-16l8,16M-60,350l8,-16l8,16M380,260l8,-16l8,16M-440,330l8,-16l8,16',
    '#4F8F6E',
    5,
  ),
  // the lift for those who do not jump any more
  line('M-470,-250L-60,-120', '#3D2436', 6),
  cel(roundRect(-484, -262, 18, 250, 6), '#C98A4E'),
  cel(roundRect(-72, -130, 16, 120, 6), '#C98A4E'),
  // the bed
  cel('M-170,120V-90Q0,-170 190,-90V120z', '#D98A54'),
  cel(roundRect(-140, -50, 130, 74, 26), '#FFFFFF'),
  cel(roundRect(8, -50, 130, 74, 26), '#FFFFFF'),
  at(fence, 200, 248),
);

export default pictures('f21202', {
  bg: ownScene(at(meadow, 500, 390)),
  songFen: live('teacher', {
    outfit: 'pyjamas',
    colour: '#9ADBE8',
    hair: 'long',
    mood: 'doubt',
    pose: 'hold',
    look: 1,
    shadow: false,
    holds: [undefined, note(['点名'], { width: 84, height: 100, turn: 6 })],
  }),
  beizi: cel(
    'M-180,-44C-100,-70 100,-70 190,-44C206,20 206,70 196,104Q0,130 -190,104C-200,60 -196,0 -180,-44z',
    '#F58FB4',
    {
      inside: stack(
        fill('M-190,-60Q0,-84 200,-60V-22Q0,-46 -190,-22z', '#FFFFFF'),
        [-130, -50, 30, 110].map((x, i) => fill(ellipse(x, 20 + (i % 2) * 44, 12), '#FFD3E2')),
      ),
    },
  ),
  counts: stack(
    prop('ewe', 130),
    at(note(['点名'], { width: 70, height: 66, turn: -6 }), -62, 20),
    prop('pen', 40, { x: -20, y: 30 }),
  ),
  banner: poster(
    '#4B4A9C',
    'plain',
    [cel(ellipse(0, 0, 62), '#FFF2B8'), 214, 62],
    [fence, 150, 170, { scale: 0.62 }],
    [sheep(), 148, 118, { scale: 1.25 }],
    [words('Z', 34, { colour: '#FFFFFF' }), 228, 70],
    [words('Z', 24, { colour: '#FFFFFF' }), 252, 42],
  ),
  1: stack(sheep(tired), at(note(['322'], { width: 66, height: 50, turn: -8 }), -26, -58)),
  2: stack(
    line('M-6,-90V-30', '#3D2436', 6),
    cel(ellipse(-6, -92, 13), '#B9AFC6'),
    sheep(tired, WOOL, 'M-28,24L-44,50M-10,30L-20,58M12,30L6,60M28,24L26,58'),
  ),
  3: at(sheep(tired, WOOL, 'M-50,20L-78,30M-40,30L-66,44M40,30L70,40M30,34L54,50'), 0, 0, { scale: 0.94 }),
  4: stack(
    line(LEGS, '#3D2436', 14),
    line(LEGS, '#E0A45C', 6),
    cel(
      'M-54,12C-74,-4 -64,-32 -44,-30C-38,-54 -8,-56 0,-44C14,-58 42,-50 44,-30C62,-26 64,2 50,14C48,36 24,42 12,32C0,44 -24,42 -30,30C-46,36 -60,26 -54,12z',
      WOOL,
    ),
    line('M-54,-8L-84,-34', '#3D2436', 16),
    line('M-54,-8L-84,-34', '#E0A45C', 8),
    prop('dog-face', 66, { x: 50, y: -18 }),
  ),
  5: stack(at(sheep(tired), 0, 0, { flip: true }), prop('hot-beverage', 54, { x: -84, y: 8 })),
  6: stack(
    sheep(),
    cel('M34,-34L58,-86Q80,-80 92,-50L70,-32z', '#7FB8E0'),
    cel(ellipse(94, -46, 10), '#FFFFFF', { line: 4 }),
  ),
  7: stack(sheep(tired), at(sheep(), -8, -62, { scale: 0.78 })),
  8: stack(
    sheep(tired),
    line('M-30,-40V-66', '#C98A4E', 9),
    at(note(['今日', '已满'], { width: 92, height: 74, turn: -4 }), -30, -98),
  ),
  9: stack(
    sheep(shut, WOOL, 'M-40,20L-46,62M-24,30L-28,70M22,30L26,70M38,22L44,62'),
    at(words('Z', 30, { colour: '#7473C6' }), 4, -70),
  ),
  10: stack(
    sheep(tired, '#FFC9CF'),
    cel('M-54,12C-74,-4 -64,-32 -44,-30C-38,-54 -20,-56 -8,-48V36C-24,42 -26,40 -30,30C-46,36 -60,26 -54,12z', WOOL),
    line('M-8,-46l10,8l-10,10l10,10l-10,10l10,10l-10,10l10,10', '#F58FB4', 6),
    prop('yarn', 46, { x: 30, y: 52 }),
  ),
  11: at(stack(at(sheep(tired), 0, 0, { flip: true }), prop('briefcase', 48, { x: -80, y: 18 })), 0, 0, { scale: 0.8 }),
  12: stack(at(sheep(), -30, 10), cel('M-2,-22L22,-70Q48,-62 58,-34L34,-20z', '#FFCB3D')),
});
