/** Monday, ten to nine, in bed: an honest letter, and the one it is about lies on it. */
import {
  at,
  card,
  cast,
  cel,
  cutWord,
  dyed,
  fill,
  framed,
  line,
  pictures,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const WORDS = ['大腿', '被子', '加班', '打呼', '翻身', '叫人', '下午', '吃饭', '门口', '罐头', '鱼干', '签字'];
const COLOURS = ['#FFE08A', '#FFC9B0', '#CFEFD9', '#CFE6FA'];
const bed = stack(
  fill('M-500,-400H500V400H-500z', '#8FB8E8'),
  line(Array.from({ length: 14 }, (_, i) => `M${i * 90 - 620},-400L${i * 90 - 420},400`).join(''), '#A9CBF2', 26),
);
const letter = stack(
  cel(roundRect(-352, -334, 704, 672, 12), '#FFFBEF', { line: 5 }),
  line(Array.from({ length: 8 }, (_, i) => `M-330,${i * 74 - 234}H330`).join(''), '#E3D9C4', 3),
);

export default pictures('f23042', {
  seal: dyed(prop('paw-prints', 120), '#C8342F'),
  wall: framed(
    stack(bed, letter, prop('cat', 150, { x: 262, y: -302 }), at(words('请假条', 44, { colour: '#C8342F' }), 0, -288)),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),
  banner: card.plain(
    '#8FB8E8',
    [cast('chengNuo', { mood: 'sleep' }), 96, 330, { scale: 0.95 }],
    [prop('cat', 130), 196, 92],
    [
      stack(cel(roundRect(-38, -26, 76, 52, 4), '#FFFBEF'), dyed(prop('paw-prints', 34), '#C8342F')),
      250,
      146,
      { turn: -8 },
    ],
  ),
});
