/*
 * Turns the order of the pairs into rules for dragging one half onto the other. Joining an
 * ordinary pair counts as its find at once, while a pair listed in FLEE runs off and counts when
 * it is tapped. Either way the find brings in the pair four places later, and advances the tally.
 */
import {
  cutTo,
  effect,
  type FindOptions,
  hide,
  hit,
  moveTo,
  remark,
  show,
  writeNext,
} from '../../../common/find/index.ts';
import { AT_ONCE, FLEE, ORDER } from './order.ts';

/**
 * Goes on from the 88 the scene starts with: 89, 90 and so on up to 99 at the eleventh find. The
 * twelfth would be 100 and is held at 99.
 */
const failed = writeNext(
  'tally',
  Array.from({ length: 12 }, (_, i) => String(Math.min(89 + i, 99))),
);

/** Failure is the mother of success: two things at a time are stuck together, and whatever is of any use does not count. */
export default {
  takes: true,
  price: {
    caption: '还差失败 ',
    from: 12,
    prices: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, 6: 1, 7: 1, 8: 1, 9: 1, 10: 1, 11: 1, 12: 1 },
  },
  opening: [remark('call')],
  // The last one is a success.
  does: Object.fromEntries(ORDER.map((id) => [id, [failed, show(`kept${id}`, 0.3)]])),
  rules: ORDER.flatMap((id, i) => {
    // Pair 2 at index 0 brings in pair 8 at index 4. The last four have no successor, so nothing
    // is shown after them.
    const next = ORDER[i + AT_ONCE];
    const way = FLEE[id];
    const more = next ? [show([`base${next}`, `part${next}`], 0.3)] : [];
    const joined = {
      on: `part${id}`,
      do: 'drop' as const,
      onto: `base${id}`,
      hit: hit.within(100),
      uses: true,
    };
    const gone = [effect('boing'), hide([`part${id}`, `base${id}`])];
    return [
      way
        ? {
            ...joined,
            bares: id,
            runs: [
              ...gone,
              show(`flee${id}`),
              remark(`flee${id}`),
              moveTo(`flee${id}`, { x: way[0], y: way[1] }, 0.7),
              hide(`flee${id}`),
            ],
          }
        : { ...joined, find: String(id), runs: [...gone, ...more] },
      { on: `base${id}`, again: true, runs: [remark(`base${id}`)] },
      ...(way ? [{ on: `${id}_touchShowNode`, find: String(id), runs: more }] : []),
    ];
  }),
  closing: [cutTo('dinner')],
} satisfies FindOptions;
