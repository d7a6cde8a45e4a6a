import type { LevelTexts } from '../../../common/contract.ts';
import type { CharacterRow } from '../../../common/machine/radicals.ts';

/** The house rules that hang in the kitchen. */
export const PASSAGE = '吃好饭，洗好碗，说好话，妈休息，你打扫，猫偷懒。';

const PARTS: Readonly<Record<string, string>> = {
  吃: '口乞',
  好: '女子',
  饭: '饣反',
  洗: '氵先',
  碗: '石宛',
  说: '讠兑',
  话: '讠舌',
  妈: '女马',
  休: '亻木',
  息: '自心',
  你: '亻尔',
  打: '扌丁',
  扫: '扌彐',
  猫: '犭苗',
  偷: '亻俞',
  懒: '忄赖',
  '，': '，',
  '。': '。',
};

/** Every part once; its place, from 1, is its picture's number. */
export const RADICALS = [...new Set(Object.values(PARTS).flatMap((parts) => [...parts]))];
const numberOf = (part: string): number => RADICALS.indexOf(part) + 1;

export const ROWS: CharacterRow[] = Object.entries(PARTS).map(([w, parts], i) => {
  const [first = '', second] = [...parts];
  return { id: i + 1, c1: numberOf(first), c2: second ? numberOf(second) : null, w, t: PASSAGE.split(w).length - 1 };
});

export default {
  title: '灶台三字经',
  task: '家规被猫踩散了，点偏旁，把24个字拼回去',
  tips: [],
  answer:
    '家规是“吃好饭，洗好碗，说好话，妈休息，你打扫，猫偷懒”。照着它找偏旁，两块凑成一个字就飞回墙上，标点一块就行',
  lines: {
    won: ['程果', '背下来了，就差做到'],
    lost: ['程果', '放不下了，跟我书包一样'],
  },
} satisfies LevelTexts;
