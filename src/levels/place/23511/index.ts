import {
  bump,
  cutTo,
  effect,
  hit,
  type Placed,
  type PlaceListOptions,
  pause,
  show,
} from '../../../common/place/index.ts';

/** With every custom that wakes a lantern is lit, and whoever waits to be frightened jumps with hope. */
export default {
  items: Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((id): [number, Placed] => [
      id,
      { runs: [show(`lamp${id}`, 0.3), bump('nian')] },
    ]),
  ),
  hit: hit.boxes,
  closing: [effect('boom'), show('yanwu'), pause(0.4), cutTo('caught'), effect('cheer'), pause(1.2)],
} satisfies PlaceListOptions;
