import { cutTo, effect, moveTo, remark, type StripOptions } from '../../../common/drag/index.ts';

/** With each dish one of the mothers pulls the bill over. */
const pull = (i: number) => [moveTo('bill', { x: i % 2 ? 12 : -12, angle: i % 2 ? -16 : 16 }, 0.25, 'backOut')];

/** The teapot does not turn. In the end all have paid for each other, and nobody for this table. */
export default {
  initShowNodeList: ['51'],
  // Served by somebody who has not read the names to the end.
  sits: { 1: [10], 8: [6], 2: [13] },
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  rules: ['grandma', 'nuo', 'yanLi', 'heManyi', 'xuKe'].map((on) => ({ on, again: true, runs: [remark(on)] })),
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, pull(i)])),
  closing: [effect('cheer'), cutTo('settled')],
} satisfies StripOptions;
