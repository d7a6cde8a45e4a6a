import { type BasketOptions, bump, effect, hide, moveBy, show, wear } from '../../../common/drag/index.ts';

const ASKS = [10, 11, 12, 13, 14, 15, 16, 17, 18, 19];
/** How the shopkeeper looks at each thing that leaves him. */
const FACES = [0, 1, 0, 1, 0, 2, 1, 2, 0, 3];

/**
 * He has known all of them for sixty years, and none by its name. Meanwhile the water rises in his picture. The last
 * thing is not for the pipe, and was not for sale.
 */
export default {
  asks: ASKS,
  AllTime: 150,
  runs: {
    ...Object.fromEntries(
      ASKS.map((id, i) => [
        id,
        [
          wear('keeper', 'head', FACES[i] ?? 0),
          bump('keeper'),
          moveBy('water', { y: 20 }, 0.6),
          ...(id === 19 ? [hide('bg/19')] : []),
        ],
      ]),
    ),
  },
  closing: [
    effect('splash'),
    hide(['spray', 'bather', 'hangUp', 'basketFront', 'lan']),
    wear('grandpa', 'whole', 1),
    moveBy('grandpa', { y: 70 }, 0.4),
    show(['leak', 'flood', 'duck', 'pane', 'feeds']),
  ],
} satisfies BasketOptions;
