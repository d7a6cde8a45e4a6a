import { bump, effect, hit, moveBy, type Placed, type PlaceListOptions, show } from '../../../common/place/index.ts';

/** Ten stalls that cannot open, and two coins that last until noon. */
export default {
  items: Object.fromEntries([27, 28, 29, 30, 31, 32, 33, 34, 35, 36].map((id): [number, Placed] => [id, {}])),
  hit: hit.boxes,
  closing: [effect('applause'), moveBy('girl', { x: -40 }, 0.5), show('balloon', 0.2), bump('balloon')],
} satisfies PlaceListOptions;
