/*
 * Supplies the spelling and the spoken lines of the level. The scene and the pictures both draw on
 * SPELLING, while the lines under 谎, 叹 and 他 share their keys with the mistakes in the level
 * class.
 */
import type { LevelTexts } from '../../../common/contract.ts';
import { spell } from '../../../common/machine/spelling.ts';

/** The house rules that hang in the kitchen. */
const PARTS = {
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
  谎: '讠荒',
  叹: '口又',
  他: '亻也',
};

/** What everybody would like to read there. */
const WISHES = { 谎: '话', 叹: '休', 他: '你' };

/**
 * The three wrong characters are not in the sentence but need their own entries in PARTS.
 */
export const SPELLING = spell('吃好饭，洗好碗，说好话，妈休息，你打扫，猫偷懒。', PARTS, WISHES);

export default {
  title: '灶台三字经',
  task: '猫踩散了家规，有3个字全家各有说法，点偏旁拼回24个字',
  tips: [],
  answer:
    '家规是“吃好饭，洗好碗，说好话，妈休息，你打扫，猫偷懒”。照着它找偏旁，两块凑成一个字就飞回墙上，三个空是“话、休、你”',
  lines: {
    1: ['严丽', '念完一条，家里就安静一点'],
    2: ['程果', '哥真洗碗了？再拼一条，快'],
    4: ['程诺', '这上面怎么没有我休息'],
    谎: ['程果', '碗是我洗的，糖是猫吃的，说好了'],
    叹: ['严丽', '叹气不用写，我每天都做到'],
    他: ['程诺', '他是谁？这屋里就剩一个人闲着'],
    won: ['程果', '我们都做到了，就差你了'],
    lost: ['程果', '放不下了，跟我书包一样'],
  },
} satisfies LevelTexts;
