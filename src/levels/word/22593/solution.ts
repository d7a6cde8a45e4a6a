import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { SHEET } from './texts.ts';

/** Marks the right answer of a group, or a wrong one. */
const mark = (group: number, type: number): Move =>
  depends((level) => {
    const line = level.find('groups')?.children[group];
    const item = line?.children.find((one) => one.data.type === type);
    return line && item ? [tap('groups', { at: [line.x + item.x, line.y + item.y] })] : [];
  });
const sheet = (last: number): Move[] => [
  // What a grown-up would write first.
  mark(0, 0),
  wait(1),
  ...SHEET.flatMap((_, i) => [mark(i, i === SHEET.length - 1 ? last : 1), wait(0.5)]),
  wait(0.3),
  tap('btn_push'),
  wait(14.6),
];

export default { win: sheet(1), lose: [sheet(0)] } satisfies Solution;
