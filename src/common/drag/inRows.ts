/** Tips and answer for many things that lie in rows: what, and where from the nearer side. */
import type { TipText } from '../contract.ts';

const ROWS = [
  ['上排', '下排'],
  ['上排', '中排', '下排'],
  ['第一排', '第二排', '第三排', '第四排'],
];
const COUNT = '一二三四五六七八';

/** How many lie in each row; the last one may have fewer. */
type PerRow = number | readonly number[];

function rowsOf(names: readonly string[], perRow: PerRow): { title: string; first: number; members: string[] }[] {
  const lengths =
    typeof perRow === 'number' ? Array.from({ length: Math.ceil(names.length / perRow) }, () => perRow) : perRow;
  const titles = ROWS[Math.max(lengths.length - 2, 0)] ?? [];
  let next = 0;
  return lengths.map((length, i) => {
    const first = next;
    next += length;
    return { title: titles[i] ?? '', first, members: names.slice(first, next) };
  });
}

/** `inRows(['龙', …], 8, '飞到')`: '龙飞到上排左边第一个'. Things are numbered from 1; `[9, 8, 7]` are rows of different lengths. */
export const inRows = (names: readonly string[], perRow: PerRow, verb: string): TipText[] =>
  rowsOf(names, perRow).flatMap(({ title, first, members }) =>
    members.map((name, left) => {
      const right = members.length - 1 - left;
      const place = left <= right ? `左边第${COUNT[left]}个` : `右边第${COUNT[right]}个`;
      return { id: String(first + left + 1), tips: `${name}${verb}${title}${place}` };
    }),
  );

/** The same for the answer: '从左到右，上排龙、凤凰；下排灯笼、乌龟'. */
export const rowByRow = (names: readonly string[], perRow: PerRow): string =>
  `从左到右，${rowsOf(names, perRow)
    .map(({ title, members }) => `${title}${members.join('、')}`)
    .join('；')}`;
