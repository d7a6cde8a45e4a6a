import { type Placed, type PlaceListOptions, say, show } from '../../../common/place/index.ts';

/** Twelve signs have lost the same word, and each was made of its shop. */
export default {
  items: Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((id): [number, Placed] => [id, { onto: `shop${id}` }]),
  ),
  closing: [show('boy', 0.2), say('sorry')],
} satisfies PlaceListOptions;
