/** The most elegant room for miles: it has no walls, and everything in it goes back at ten. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  fit,
  headOf,
  LOOKS,
  line,
  live,
  ownScene,
  person,
  pictures,
  poster,
  priceTag,
  prop,
  roundRect,
  stack,
  stoneLion,
} from '../../../../kit/index.ts';

const STRAW = '#D9A24E';
const hay = stack(
  cel('M-110,90C-130,0 -60,-80 0,-84C64,-80 130,0 110,90z', STRAW, {
    inside: line('M-60,70l12,-60M-20,80l6,-90M24,76l-4,-80M64,70l-14,-60', '#B87F38', 5),
  }),
);
const chandelier = stack(
  fill(ellipse(0, 0, 130, 90), '#FFF2B8', { opacity: 0.22 }),
  line('M0,-50V0M-80,-10Q-70,30 0,30Q70,30 80,-10M-44,-14Q-40,14 0,14Q40,14 44,-14', '#3D2436', 13),
  line('M0,-50V0M-80,-10Q-70,30 0,30Q70,30 80,-10M-44,-14Q-40,14 0,14Q40,14 44,-14', C.yellow, 6),
  [-80, -44, 0, 44, 80].map((x) => prop('candle', 40, { x, y: -28 })),
  [-60, -30, 0, 30, 60].map((x, i) => cel(`M${x},${34 - (i % 2) * 4}l8,14l-8,16l-8,-16z`, '#BFE9F2', { line: 3 })),
);
const piano = stack(
  line('M-80,30V86M70,30V86M10,34V80', '#3D2436', 15),
  cel('M-96,-10H90V34H-96z', '#4A3550'),
  cel('M-60,-14C-40,-110 60,-120 100,-90L92,-14z', '#5A4464'),
  cel(roundRect(-104, 8, 150, 22, 4), '#FFFFFF', {
    inside: line('M-90,8V20M-74,8V20M-58,8V20M-34,8V20M-18,8V20M6,8V20M22,8V20', '#3D2436', 7),
  }),
);
const field = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#2F3270'),
  fill('M-500,-390H500V-200Q0,-60 -500,-160z', '#262859'),
  Array.from({ length: 46 }, (_, i) =>
    fill(ellipse(((i * 211) % 980) - 490, ((i * 97) % 330) - 380, 2 + (i % 4)), '#FFF2B8'),
  ),
  line('M-470,-330q260,40 420,190t460,60', '#5A5CA8', 60, { opacity: 0.35 }),
  cel('M-520,-20C-300,-70 -100,-40 60,-30C240,-20 380,-60 520,-30V420H-520z', '#A8743C', { shift: [0, 0] }),
  Array.from({ length: 60 }, (_, i) =>
    line(`M${((i * 173) % 980) - 490},${40 + ((i * 61) % 340)}l-5,-18m5,18l5,-20`, '#D9A24E', 4),
  ),
  at(hay, -170, -40),
  at(hay, 190, -20, { scale: 1.1 }),
);

export default pictures('f21889', {
  bg: ownScene(at(field, 500, 390)),
  jiaHao: live('jiaHao', { mood: 'smug', pose: 'cheer' }),
  zhongLi: live('zhongLi', { mood: 'doubt', pose: 'hips', look: -1 }),
  wa: stack(fill(ellipse(0, -16, 46, 12), '#4A2F20'), cel('M-54,-14Q0,6 54,-14L44,44H-44z', '#8A5A3C')),
  5: stack(prop('socks', 66), at(priceTag('明天退', { width: 84 }), 36, 16)),
  bag: stack(
    line('M-26,-20C-26,-56 26,-56 26,-20', '#3D2436', 13),
    line('M-26,-20C-26,-56 26,-56 26,-20', '#C98A4E', 6),
    cel('M-54,-20H54L44,44H-44z', '#8A5A3C', { inside: line('M0,-20V30', C.yellow, 6) }),
  ),
  laji: stack(
    cel('M-76,44C-90,0 -50,-40 -10,-44C40,-50 90,0 74,44z', '#5A6A6E'),
    prop('banana', 36, { x: -24, y: 10 }),
    prop('fish-cake-with-swirl', 30, { x: 30, y: 20 }),
    prop('newspaper', 44, { x: 14, y: -26, turn: 14 }),
  ),
  straw: stack(
    fill('M-520,-400H520V400H-520z', '#14143F'),
    Array.from({ length: 46 }, (_, i) =>
      fill(ellipse(((i * 0.618) % 1) * 940 - 470, ((i * i * 0.377) % 1) * 480 - 370, 3 + (i % 3) * 2), '#FFF3B8'),
    ),
    cel('M-520,200Q-200,120 60,170T520,190V410H-520z', '#8A7A4E', {
      inside: line('M-400,260l60,-20M-160,230l60,-16M80,240l60,-14M300,250l60,-16', '#B5A468', 6),
    }),
    (['zhongLi', 'jiaHao'] as const).map((who, i) =>
      at(centred(headOf({ ...LOOKS[who], mood: 'happy' })), -170 + i * 166, 150, { turn: i ? 14 : -14 }),
    ),
  ),
  banner: poster(
    '#2F3270',
    'night',
    [line('M0,-80V0', C.yellow, 5), 151, 20],
    [chandelier, 151, 62, { scale: 1.2 }],
    [cel('M-10,140Q151,112 312,140V200H-10z', STRAW), 0, 0],
    [stack([0, 1, 2, 3, 4].map((i) => prop('sheaf-of-rice', 76, { x: 22 + i * 66, y: 150 + (i % 2) * 8 }))), 0, 0],
    [priceTag('十点还', { width: 118, turn: 8 }), 232, 112],
  ),
  1: stack(line('M0,-220V-50', C.yellow, 5), chandelier),
  2: piano,
  3: stack(cel('M-150,-24H170L210,28H-190z', '#D9304A', { inside: line('M-146,-14H176M-176,18H200', C.yellow, 6) })),
  4: prop('fountain', 130),
  6: prop('peacock', 116),
  7: stack(
    line('M-30,0L-38,44M30,0L38,44M-12,0V36M12,0V36', '#3D2436', 14),
    line('M-30,0L-38,44M30,0L38,44M-12,0V36M12,0V36', '#C98A4E', 7),
    cel(roundRect(-46, -12, 92, 20, 8), '#E0AA6C'),
  ),
  8: stack(
    cel(roundRect(-50, -58, 100, 116, 6), C.yellow, { inside: fill(roundRect(-38, -46, 76, 92, 3), '#5A3A4A') }),
    at(
      clipTo(
        person({
          age: 'old',
          hair: 'curly',
          hairColour: 'white',
          outfit: 'suit',
          wears: ['beard'],
          mood: 'angry',
          shadow: false,
        }),
        'M-120,-420h240v230h-240z',
      ),
      0,
      108,
      { scale: 0.36 },
    ),
  ),
  9: fit(stoneLion(), 110, 122),
  10: stack(
    cel(roundRect(-64, -150, 128, 250, 6), '#C0392F'),
    Array.from({ length: 12 }, (_, i) =>
      cel(ellipse((i % 3) * 34 - 34, Math.floor(i / 3) * 48 - 110, 7), C.yellow, { line: 3 }),
    ),
    cel(ellipse(40, 20, 13), C.yellow, { line: 4 }),
  ),
  11: stack(
    line('M0,50V-10M-34,-20Q-34,14 0,14Q34,14 34,-20', '#3D2436', 15),
    line('M0,50V-10M-34,-20Q-34,14 0,14Q34,14 34,-20', '#D9E4F0', 7),
    cel(ellipse(0, 54, 28, 9), '#D9E4F0'),
    [-34, 0, 34].map((x) => prop('candle', 44, { x, y: -36 })),
  ),
  12: stack(
    at(person({ age: 'old', hair: 'bald', outfit: 'suit', pose: 'hold', mood: 'sleep', shadow: false }), -44, 60, {
      scale: 0.42,
    }),
    at(person({ sex: 'f', hair: 'bun', outfit: 'gown', pose: 'hold', mood: 'doubt', shadow: false }), 44, 60, {
      scale: 0.42,
    }),
    prop('violin', 60, { x: -44, y: -10 }),
    prop('trumpet', 54, { x: 48, y: -8 }),
  ),
});
