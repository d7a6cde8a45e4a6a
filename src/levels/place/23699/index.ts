import {
  aside,
  bump,
  cutTo,
  effect,
  itemsOf,
  moveBy,
  type PlaceListOptions,
  pause,
  remark,
  show,
  together,
} from '../../../common/place/index.ts';

/** How far below the seat of the bench it is. */
const GROUND = 46;

/** A wedding across a road; next spring somebody stands between the two. */
export default {
  items: {
    // What has seeds is her kin; one sits where no nuts fall.
    ...itemsOf({ onto: 'bride' }, 20, 23),
    // Who has fruit has birds; they know this hat.
    30: { onto: 'bride', runs: [aside(effect('bird'), moveBy('bird', { x: 480, y: 20 }, 1))] },
    // Now that all have looked at the ground, it lies: what counts hangs above.
    27: {
      onto: 'bride',
      runs: [
        aside(
          pause(1.6),
          effect('boing'),
          together(moveBy('nuts', { x: 576, y: -10 }, 1), moveBy('kid', { x: 190 }, 0.9)),
          remark('rolled'),
          moveBy('kid', { x: -190 }, 0.9),
        ),
      ],
    },
    // Her eyes shine through the veil.
    31: { onto: 'bride', runs: [show('peeks', 0.2)] },
    // He has never been in flower.
    ...itemsOf({ onto: 'groom' }, 28, 21, 29, 26),
    // The sweets stand on the ground until there is a bench.
    25: { onto: 'groom', runs: [moveBy('26', { y: GROUND }, 0.2)] },
    ...itemsOf({ onto: 'road' }, 22, 32, 24, 33, 35),
  },
  opening: [moveBy('26', { y: -GROUND }, 0)],
  closing: [cutTo('next', 0.4), effect('pop'), bump('sapling')],
} satisfies PlaceListOptions;
