import { cutTo, effect, hit, itemsOf, type PlaceListOptions, show } from '../../../common/place/index.ts';

/** What these stalls give for nothing lands on grandfather, who sleeps on. */
export const GIFTS = [27, 28, 29, 32, 34, 35] as const;

/** Ten stalls that cannot open, and two coins that last until noon: for one balloon, and a shoelace to hold it by. */
export default {
  items: {
    ...itemsOf({}, 27, 28, 29, 30, 31, 32, 33, 34, 35, 36),
    ...Object.fromEntries(GIFTS.map((id) => [id, { runs: [effect('pop'), show(`gift${id}`, 0.2)] }])),
  },
  hit: hit.boxes,
  closing: [cutTo('sky'), effect('applause')],
} satisfies PlaceListOptions;
