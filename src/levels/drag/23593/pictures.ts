/** A winter morning in grandma's kitchen: a soup, a copybook, and no measure but a nod. */
import {
  at,
  bust,
  card,
  cast,
  cel,
  centred,
  cutWord,
  type Drawing,
  fill,
  framed,
  headOf,
  LOOKS,
  line,
  type PersonOptions,
  pictures,
  potLid,
  prop,
  roundRect,
  springOnion,
  stack,
  words,
} from '../../../../kit/index.ts';

const WORDS = [
  '三个人的量',
  '老地方',
  '一把',
  '点头',
  '差不多',
  '猫来',
  '看天',
  '敲门',
  '跳舞',
  '尝一口',
  '爷爷',
  '喊人回家',
];
const COLOURS = ['#FFE08A', '#D9F0B8', '#FFC9B0', '#CFE6FA'];
const table = stack(
  fill('M-500,-400H500V400H-500z', '#C98A54'),
  line(Array.from({ length: 9 }, (_, i) => `M-500,${i * 100 - 400}H500`).join(''), '#B5763F', 7),
);
const book = stack(
  cel(roundRect(-350, -330, 700, 664, 18), '#6DAE8A', { line: 6 }),
  cel(roundRect(-338, -318, 676, 640, 10), '#FFFDF4', { line: 4 }),
  line(Array.from({ length: 8 }, (_, i) => `M-320,${i * 74 - 216}H320`).join(''), '#BFDCEF', 3),
  line('M-334,-300V306', '#F2A0A0', 3),
);

const face = (look: PersonOptions) => at(centred(headOf(look)), 0, 0, { scale: 0.56 });
/** Drawn into the margin by a boy of eight. */
const MARGIN: Record<string, Drawing> = {
  1: stack([-30, 0, 30].map((x) => prop('cut-of-meat', 44, { x, y: Math.abs(x) / 4, line: 3 }))),
  3: springOnion(84, 3),
  4: face({ ...LOOKS.grandma, mood: 'sleep' }),
  6: prop('cat', 76, { line: 3 }),
  7: prop('cloud-with-snow', 66, { line: 3 }),
  8: stack(prop('door', 66, { line: 3 }), prop('steaming-bowl', 34, { x: 28, y: 20, line: 3 })),
  9: stack(at(potLid(80), 0, 0, { turn: -18 }), prop('musical-notes', 36, { x: 40, y: -34 })),
  10: prop('tongue', 58, { line: 3 }),
  11: face({ ...LOOKS.grandpa, mood: 'shock' }),
};
const everybody = stack(
  cel(roundRect(-316, -74, 632, 192, 26), '#FFE3B8', { line: 6 }),
  [LOOKS.chengGuo, LOOKS.grandpa, LOOKS.yanLi, LOOKS.chengNuo, LOOKS.xuKe].map((look, i) =>
    stack(
      at(bust({ ...look, mood: 'laugh', pose: 'hold' }, 70), i * 118 - 236, 100, { scale: 0.62 }),
      prop('bowl-with-spoon', 56, { x: i * 118 - 236, y: 78, line: 3 }),
    ),
  ),
);

export default pictures('f23593', {
  everybody,
  ...Object.fromEntries(Object.entries(MARGIN).map(([id, sketch]) => [`link${id}`, sketch])),
  wall: framed(
    stack(
      table,
      book,
      at(words('奶奶的汤', 38, { colour: '#3F86D0' }), 150, -286),
      prop('pot-of-food', 120, { x: 286, y: 286 }),
      prop('pencil', 84, { x: 120, y: 300 }),
      prop('salt', 74, { x: 300, y: -290 }),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),
  banner: card.plain(
    '#F2C879',
    [cast('grandma', { mood: 'smug', pose: 'point' }), 92, 330, { scale: 0.9 }],
    [prop('salt', 96), 176, 58, { turn: 130 }],
    [prop('pot-of-food', 120), 222, 140],
  ),
});
