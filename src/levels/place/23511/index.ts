import {
  bump,
  effect,
  hide,
  hit,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  show,
  swap,
} from '../../../common/place/index.ts';

/** The old customs move as soon as somebody has the right tool in hand, and whoever waits for them jumps with hope. */
export default {
  items: Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((id): [number, Placed] => [id, { runs: [bump('nian')] }]),
  ),
  hit: hit.boxes,
  closing: [
    effect('boom'),
    show('yanwu'),
    hide('nian'),
    pause(0.3),
    hide('yanwu', 0.4),
    effect('cheer'),
    show('nian2'),
    moveBy('nian2', { x: -560 }, 1.1),
    moveBy('nian2', { x: 560 }, 0.9),
    swap('nian2', 'nian3'),
  ],
} satisfies PlaceListOptions;
