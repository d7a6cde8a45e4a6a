/** Tips for many things that lie in rows: what, and where from the nearer side. */
import type { TipText } from '../contract.ts';

const ROWS = [
  ['上排', '下排'],
  ['上排', '中排', '下排'],
  ['第一排', '第二排', '第三排', '第四排'],
];
const COUNT = '一二三四五六七八';

/** `inRows(['龙', …], 8, '飞到')`: '龙飞到上排左边第一个'. Things are numbered from 1. */
export const inRows = (names: readonly string[], perRow: number, verb: string): TipText[] =>
  names.map((name, i) => {
    const rows = ROWS[Math.max(Math.ceil(names.length / perRow) - 2, 0)] ?? [];
    const column = i % perRow;
    const isLeft = column < perRow / 2;
    const place = COUNT[isLeft ? column : perRow - 1 - column] ?? '';
    return {
      id: String(i + 1),
      tips: `${name}${verb}${rows[Math.floor(i / perRow)]}${isLeft ? '左' : '右'}边第${place}个`,
    };
  });
