/*
 * Derives the tips and the answer from one list of names, so its order decides both.
 */
import type { LevelTexts } from '../../../common/contract.ts';
import { inRows } from '../../../common/drag/inRows.ts';

/** From the left, in two rows of twelve. */
const PEOPLE = [
  ...[
    '戴礼帽的',
    '遛狗的',
    '看报的',
    '吃冰棍的',
    '骑车的',
    '下棋的',
    '扫街的',
    '打伞的',
    '拎包的',
    '弹吉他的',
    '炒菜的',
    '刷牙的',
  ],
  ...[
    '牵气球的',
    '织毛衣的',
    '打电话的',
    '坐着的',
    '拍照的',
    '拄拐棍的',
    '吃串的',
    '推车的',
    '端锅的',
    '背书包的',
    '望远的',
    '白帕',
  ],
];

/**
 * A name's position is also its id in pictures.ts and street.ts: the eighth holds the umbrella,
 * the last is 24. Reordering the list breaks that match.
 */
export default {
  title: '整条街都隐身了',
  task: '喝了程果的柠檬水，全街隐身，认出24个人',
  tips: inRows(PEOPLE, 12, '看鞋认人，在'),
  answer: PEOPLE.join('、'),
  lines: { won: ['白帕', '别管我，我本来就这样'] },
} satisfies LevelTexts;
