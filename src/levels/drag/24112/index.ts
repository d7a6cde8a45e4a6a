import { bump, change, cutTo, effect, remark, type Step, type TokenOptions } from '../../../common/drag/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';

/** Where the uppermost note lies. */
export const TOP = 276;
/** The others move up: there is always one at the same place. */
const closeUp: Step = change('gold', (gold) => {
  const top = gold.children.at(-1);
  if (top) gold.x = TOP - ((top.data.home as Point | undefined) ?? top.position).x;
});

/** An expedition has an order, and each thing in the hall shows what it waits for: bare feet, a duck in ice, a cloud round the lamp. What melts the ice comes after the sledge. */
export default {
  needs: { 1: [3], 3: [2], 5: [2], 6: [10], 7: [5], 8: [4], 9: [1, 2, 3, 4, 5, 6, 7, 8, 10], 10: [3] },
  // Whoever taps wants to buy.
  rules: ['part_1', 'part_2', 'part_3', 'part_4', 'part_5', 'part_6', 'part_7', 'part_8', 'towel', 'part_10'].map(
    (on) => ({ on, again: true, unless: on === 'towel' ? ['area_9'] : [], runs: [bump('gold'), remark('pay')] }),
  ),
  closing: [effect('splash'), cutTo('base')],
  runs: {
    1: [closeUp, effect('zip')],
    2: [closeUp, effect('steps')],
    3: [closeUp, effect('dog')],
    4: [closeUp, effect('wind')],
    5: [closeUp, effect('knock')],
    6: [closeUp, effect('duck')],
    7: [closeUp, effect('click')],
    8: [closeUp, effect('magic')],
    9: [closeUp, effect('tada')],
    10: [closeUp, effect('train')],
  },
} satisfies TokenOptions;
