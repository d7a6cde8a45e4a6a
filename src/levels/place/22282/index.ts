import { along, effect, finishes, type PagedOptions, show } from '../../../common/place/index.ts';

/** What the two beside him have in mind, and what he puts on by himself as soon as both have been understood. */
const AGES: readonly (readonly [minds: readonly [number, number], rest: readonly number[]])[] = [
  [
    [14, 15],
    [12, 13],
  ],
  [
    [27, 28],
    [92, 25],
  ],
  [
    [40, 42],
    [38, 39, 41],
  ],
  [
    [46, 48],
    [45, 50],
  ],
  [
    [62, 63],
    [61, 65],
  ],
  [
    [71, 73],
    [68, 69, 72],
  ],
  [
    [86, 90],
    [84, 85],
  ],
];

/** Seven ages of one man, and what becomes of each. */
export default {
  does: Object.fromEntries(
    AGES.map(([minds, rest]) => [minds.join('+'), along({ page: [rest, rest] })[`${rest[0]}`] ?? []]),
  ),
  ends: {
    ...finishes(['laugh', 'cry', 'kiss', 'snore', 'coin', 'splash']),
    // His wish comes true before he says it.
    '7-1': [effect('laugh'), show('page6/winIcon', 0.2)],
  },
} satisfies PagedOptions;
