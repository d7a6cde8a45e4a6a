/** A school of swordsmen above the clouds, moved forward by a few hundred years before breakfast. */
import {
  at,
  C,
  card,
  cel,
  centred,
  changing,
  dyed,
  ellipse,
  fill,
  guest,
  head,
  headOf,
  INK,
  line,
  type PersonOptions,
  phone,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  vendingMachine,
  well,
  words,
} from '../../../../kit/index.ts';

const ahead = stack(
  cel(ellipse(0, 0, 27), '#CFF3FF'),
  line('M0,0V-15M0,0h11', INK, 4),
  line('M16,12A20,20 0 1 1 18,-8', C.blue, 4),
  fill('M26,-12l-12,-2l5,12z', C.blue),
);
const hero: PersonOptions = { hair: 'topknot', wears: ['goatee'] };
const boy: PersonOptions = { age: 'teen', hair: 'topknot' };
const lady: PersonOptions = { sex: 'f', hair: 'bun', wears: ['hairpins'] };
const stick = stack(
  line('M-44,60L30,-44', INK, 15),
  line('M-44,60L30,-44', '#C9D3E2', 7),
  at(phone([], { height: 74 }), 42, -62, { turn: 30 }),
);
const book = stack(
  cel(roundRect(-34, -46, 68, 92, 4), '#5A7FB8'),
  cel(roundRect(-24, -36, 26, 64, 2), '#FFF6E3', { line: 3 }),
  at(words('秘', 22), -11, -18),
  at(words('籍', 22), -11, 10),
  line('M26,-40v80', '#FFFFFF', 4, { dash: '8 8' }),
);
const tablet = stack(
  cel(roundRect(-42, -54, 84, 108, 10), '#3A3550'),
  fill(roundRect(-33, -45, 66, 90, 4), '#BFEBFF'),
  prop('man-in-lotus-position', 56, { y: -8, line: 2 }),
  line('M-24,34h48', C.red, 6),
);
const cooker = stack(
  cel(roundRect(-62, -14, 124, 26, 8), '#3A3550'),
  line(ellipse(0, -6, 34, 5), C.red, 5),
  at(prop('pot-of-food', 84), 0, -48),
  cel(ellipse(46, 2, 6), C.green, { line: 2 }),
);
const neon = stack(
  [C.pink, C.blue, C.yellow].map((colour, i) =>
    line(['M-46,40V-44', 'M0,40Q-30,0 0,-44', 'M30,40h30V-44h-30'][i] ?? '', colour, 17),
  ),
  [C.pink, C.blue, C.yellow].map((_, i) =>
    line(['M-46,40V-44', 'M0,40Q-30,0 0,-44', 'M30,40h30V-44h-30'][i] ?? '', '#FFFFFF', 6),
  ),
);
const posts = stack(
  [
    [-66, 70],
    [-30, 46],
    [6, 82],
    [42, 54],
    [74, 70],
  ].map(([x = 0, h = 0]) =>
    cel(roundRect(x - 11, -h, 22, h, 6), '#A8673A', { inside: fill(ellipse(x, -h + 6, 8, 3), '#E9B878') }),
  ),
);
const danceMat = stack(
  cel(polygon([-70, -44], [70, -44], [92, 10], [-92, 10]), '#4A3F8F'),
  [
    [-40, -30, C.pink],
    [0, -30, C.yellow],
    [40, -30, C.teal],
    [-48, -6, C.blue],
    [0, -6, C.red],
    [48, -6, C.green],
  ].map(([x, y, colour]) => cel(roundRect(Number(x) - 17, Number(y) - 9, 34, 18, 4), String(colour), { line: 2.5 })),
  prop('musical-notes', 50, { x: 60, y: -70 }),
);
const dart = stack(
  Array.from({ length: 4 }, (_, i) =>
    at(cel(polygon([0, -46], [13, -10], [0, 0], [-13, -10]), '#C9D3E2'), 0, 0, { turn: i * 90 }),
  ),
  cel(ellipse(0, 0, 9), '#5A5470', { line: 3 }),
);
const magnets = stack(
  cel(roundRect(-48, -70, 96, 140, 10), '#E8F4F8', { inside: line('M-50,-24h100', '#9FB6C9', 5) }),
  at(dart, -16, 8, { scale: 0.5 }),
  at(dart, 22, -46, { scale: 0.4 }),
  cel(roundRect(-2, 14, 34, 30, 2), '#FFE066', { line: 2.5 }),
);
const code = stack(
  cel(roundRect(-46, -56, 92, 112, 8), '#3FB46A'),
  fill(roundRect(-34, -32, 68, 68, 3), '#FFFFFF'),
  [
    [-26, -24, 20],
    [8, -24, 20],
    [-26, 10, 20],
    [0, 0, 8],
    [12, 8, 8],
    [20, 22, 8],
    [4, 24, 8],
    [0, -20, 5],
  ].map(([x = 0, y = 0, s = 8]) => fill(roundRect(x, y, s, s, 2), INK)),
  line('M-24,46h48', '#FFFFFF', 6),
);

export default pictures('f23830', {
  bg: scene(
    place('mountainTop', { size: 'full', time: 'dawn', weather: 'fog', without: ['bell', 'mat', 'stone', 'pine'] }),
  ),
  token: ahead,
  banner: card.plain(
    card.ground('night', '#27336E'),
    [head({ ...hero, mood: 'smug', wears: ['bambooHat', 'goatee'], look: 1 }), 84, 122, { scale: 0.92 }],
    [
      stack(
        cel('M-9,60V-70L0,-92L9,-70V60z', '#E6EEF8', { inside: line('M0,60V-80', '#A9B8D0', 4) }),
        cel(roundRect(-30, 58, 60, 13, 6), '#F2C14E'),
        cel(roundRect(-8, 70, 16, 50, 6), '#8A4A3A'),
      ),
      222,
      128,
    ],
    [line('M-20,-12Q0,-30 20,-12M-38,-28Q0,-60 38,-28M-56,-44Q0,-90 56,-44', INK, 18), 222, 52, { scale: 0.8 }],
    [line('M-20,-12Q0,-30 20,-12M-38,-28Q0,-60 38,-28M-56,-44Q0,-90 56,-44', '#6BE8F2', 9), 222, 52, { scale: 0.8 }],
  ),
  foe: guest('仇人', {
    as: 'swordsman',
    colour: '#8E2F4A',
    wears: ['bambooHat', 'moustache'],
    mood: 'doubt',
    pose: 'hips',
    look: -1,
  }),
  ...changing({
    1: [at(prop('dagger', 130, { turn: -45 }), 0, 0), stick],
    2: [
      stack(prop('dove', 92), cel(roundRect(20, 26, 30, 18, 3), '#FFFFFF', { line: 3 })),
      prop('ph:drone', 112, { tint: '#5B7FD0', second: '#CFE3FF' }),
    ],
    3: [book, tablet],
    4: [prop('horse', 150), prop('kick-scooter', 140)],
    5: [
      cel('M-70,14Q0,-92 70,14Q0,34 -70,14z', '#E9C98A', {
        inside: line('M-60,12L0,-40L60,12M-26,20L0,-40L26,20', '#B98A4E', 4),
      }),
      stack(
        cel('M-58,14C-66,-66 66,-66 58,14z', C.red, {
          inside: line('M-30,-40Q-34,-10 -34,12M0,-48V12M30,-40Q34,-10 34,12', '#FFFFFF', 9),
        }),
        line('M-50,14Q0,64 50,14', INK, 6),
      ),
    ],
    6: [
      stack(
        cel(roundRect(-56, -40, 112, 62, 10), '#B98F78'),
        fill('M-24,22V0Q0,-24 24,0V22z', '#3D2436'),
        prop('fire', 38, { y: 8, line: 3 }),
        cel('M-60,-44H60Q40,-14 0,-14T-60,-44z', '#5A5470'),
      ),
      cooker,
    ],
    7: [well(), vendingMachine({ colour: '#3F9FD8' })],
    8: [
      stack(
        cel(roundRect(-16, -6, 32, 34, 6), '#FFF6E3'),
        prop('fire', 26, { y: -24, line: 3 }),
        cel(ellipse(0, 30, 30, 8), '#C98A4E'),
      ),
      neon,
    ],
    9: [posts, danceMat],
    10: [dart, magnets],
    11: [dyed(prop('abacus', 96), '#C9D3E2'), code],
    12: [
      stack(
        line('M-66,-44Q0,-30 66,-44', INK, 5),
        cel('M-52,-40Q0,-26 52,-40Q30,10 0,46Q-30,10 -52,-40z', '#4A4470', {
          inside: line('M-40,-26Q0,-12 40,-26', '#6E66A0', 6),
        }),
        [-44, 44].map((x) => cel(roundRect(x - 5, -54, 10, 22, 3), '#E8B070', { line: 3 })),
      ),
      at(centred(headOf({ hair: 'none', skin: '#F4F8FF', wears: ['facePack'], mood: 'calm' })), 0, 0, { scale: 0.62 }),
    ],
    13: [
      guest('徒弟', {
        ...boy,
        outfit: 'monk',
        pose: 'bar',
        mood: 'sad',
        holds: [prop('bucket', 90), prop('bucket', 90)],
      }),
      guest('徒弟', { ...boy, outfit: 'sport', pose: 'phone', mood: 'happy', wears: ['headphones'] }),
    ],
    14: [
      guest('师娘', {
        ...lady,
        outfit: 'hanfu',
        pose: 'hold',
        mood: 'doubt',
        holds: [undefined, prop('kitchen-knife', 90)],
      }),
      guest('师娘', {
        ...lady,
        outfit: 'apron',
        colour: '#FF86AE',
        pose: 'hold',
        mood: 'happy',
        holds: [undefined, prop('glass-of-milk', 80)],
      }),
    ],
    15: [
      guest('大侠', {
        ...hero,
        outfit: 'swordsman',
        wears: ['goatee', ['cape', '#3F6F8F']],
        pose: 'crossed',
        mood: 'doubt',
      }),
      guest('大侠', {
        ...hero,
        outfit: 'hoodie',
        colour: '#3F9FD8',
        wears: ['goatee', 'sunglasses'],
        pose: 'hips',
        mood: 'smug',
      }),
    ],
  }),
});
