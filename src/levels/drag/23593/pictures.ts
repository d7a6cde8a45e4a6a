/** A winter morning in grandma's kitchen: a soup, a copybook, and no measure but a nod. */
import {
  at,
  card,
  cast,
  cel,
  cutWord,
  fill,
  framed,
  line,
  pictures,
  prop,
  roundRect,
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

export default pictures('f23593', {
  wall: framed(
    stack(
      table,
      book,
      at(words('奶奶的汤', 44, { colour: '#3F86D0' }), 0, -292),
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
