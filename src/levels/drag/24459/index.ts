import {
  effect,
  hit,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  say,
  show,
  together,
} from '../../../common/place/index.ts';

/** Ten famous people of old times travel home among everybody else. */
const IDS = [101, 102, 103, 104, 106, 107, 108, 110, 111, 112];

export default {
  items: Object.fromEntries(IDS.map((id): [number, Placed] => [id, { onto: `part_${id}` }])),
  hit: hit.boxes,
  closing: [
    effect('train'),
    pause(0.5),
    say('stop'),
    show('push', 0.2),
    together(moveBy('imgNode/101', { x: -76 }, 0.6), moveBy('push', { x: -76 }, 0.6)),
  ],
} satisfies PlaceListOptions;
