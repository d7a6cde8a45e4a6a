import {
  change,
  effect,
  hide,
  hop,
  moveBy,
  moveTo,
  pause,
  remark,
  type Step,
  say,
  show,
  type TokenOptions,
  together,
  wear,
} from '../../../common/drag/index.ts';

/** The snow goes back a little with everything that is warm. */
const thaws = (noise: string, ...more: Step[]): Step[] => [
  effect(noise),
  ...more,
  together(moveBy('meadow', { scale: 0.065 }, 0.4), moveBy('summer', { scale: 0.075 }, 0.4)),
];

const GOODS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/** Whoever is given a lolly in the snow says what he thinks of it, and it comes back. */
const refuses = (who: string) =>
  ({ on: 'lolly', do: 'drop', onto: who, again: true, runs: [remark(`lolly@${who}`)] }) as const;

/** Nothing cold can be had for a finger: it says what it is good for, and the money hops. */
const costs = (id: number) =>
  ({
    on: `part_${id}`,
    again: true,
    runs: [
      change('gold', ({ children }) => {
        for (const note of children) hop(note);
      }),
      remark(`cold${id}`),
    ],
  }) as const;

/** When the stall is warm there is still nobody: the first lolly is for the one who stands in the steam all day, in his vest. */
export default {
  // The money is laid on the table when everything else has been seen.
  opening: [pause(0.6)],
  // Soup gets cold in the wind, frost wants steam, what is frozen to the ground a fire, and so do hands and seats.
  needs: { 2: [3], 4: [5], 6: [3], 7: [8], 8: [5], 9: [1] },
  rules: [
    {
      on: 'lolly',
      do: 'drop',
      onto: 'baker',
      needs: GOODS.map((id) => `area_${id}`),
      uses: true,
      done: 'sold',
      runs: [hide('lolly'), wear('baker', 'whole', 1), effect('eat'), say('sold')],
    },
    ...['snowman', 'nai', 'ye', 'next'].map(refuses),
    ...GOODS.map(costs),
  ],
  closing: [
    effect('bustle'),
    hide(['next', 'baker', 'snowman', 'lollies', ...[1, 2, 4, 5, 6, 7, 8, 9].map((id) => `new_${id}`)]),
    wear('nai', 'whole', 2),
    wear('ye', 'whole', 2),
    together(
      moveTo('meadow', { scale: 0.84 }, 0.3),
      moveTo('summer', { scale: 0.9 }, 0.3),
      show(['queue', 'melts'], 0.3),
    ),
  ],
  runs: {
    1: thaws('till'),
    2: thaws('eat'),
    3: thaws('cloth', hide('mast'), wear('ye', 'whole', 1)),
    4: thaws('cloth', wear('nai', 'whole', 1)),
    5: thaws('boom'),
    6: thaws('crack'),
    7: thaws('cloth'),
    8: thaws('steps'),
    9: thaws('twinkle'),
  },
} satisfies TokenOptions;
