import type { LevelTexts } from '../../../common/contract.ts';
import { inRows } from '../../../common/drag/inRows.ts';

/** As they lie, from the left, in three rows of eight. */
const PEOPLE = [
  ...['戴草帽的', '抱吉他的', '郝尚良', '一家三口', '大字形的', '倒立的', '看书的', '埋到脖子的'],
  ...['抱西瓜的', '打电话的', '套泳圈的', '练瑜伽的', '海龟', '捉迷藏的', '跑步的', '抱伞的'],
  ...['单脚站的', '带狗的', '拍照的', '扛冲浪板的', '睡歪的', '潜水的', '举手的', '吃冰棍的'],
];

export default {
  title: '沙滩上全是人印',
  task: '大家买完冰棍找不着坑了，领24位躺回沙印里',
  tips: inRows(PEOPLE, 8, '躺回'),
  answer: PEOPLE.join('、'),
  names: Object.fromEntries(PEOPLE.map((name, i) => [i + 1, name])),
  lines: { won: ['郝尚良', '最大的坑是她的，我们才是后来的'] },
} satisfies LevelTexts;
