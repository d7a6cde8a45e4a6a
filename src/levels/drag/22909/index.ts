import {
  bump,
  cutTo,
  effect,
  hide,
  hit,
  moveTo,
  remark,
  type StripOptions,
  say,
  show,
} from '../../../common/drag/index.ts';

/** With each dish one of the mothers pulls the bill over. */
const pull = (i: number) => [moveTo('bill', { x: i % 2 ? 12 : -12, angle: i % 2 ? -16 : 16 }, 0.25, 'backOut')];

const TABLE = ['grandma', 'yanLi', 'heManyi'];

/** The teapot does not turn. In the end all have paid for each other, and nobody for this table. */
export default {
  initShowNodeList: ['51'],
  // Served by somebody who has not read the names to the end.
  sits: { 1: [10], 8: [6], 2: [13] },
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  // Whoever gets the bill has to fight for it: it belongs where neither of them can reach.
  rules: [
    {
      on: 'bill',
      do: 'drop',
      onto: 'bg/51',
      hit: hit.within(90),
      done: 'middle',
      needs: Array.from({ length: 14 }, (_, i) => String(i + 1)),
      runs: [hide('bill'), show('laid'), bump('bg/51'), say('middle')],
    },
    ...TABLE.map((onto) => ({
      on: 'bill',
      do: 'drop' as const,
      onto,
      hit: hit.anchor,
      again: true,
      runs: [remark(onto)],
    })),
    ...TABLE.map((on) => ({ on, again: true, runs: [remark(on)] })),
  ],
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, pull(i)])),
  closing: [effect('cheer'), cutTo('settled')],
} satisfies StripOptions;
