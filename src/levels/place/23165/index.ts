import { type Placed, type PlaceListOptions, say, show } from '../../../common/place/index.ts';

const of = (who: string, ...ids: number[]) => Object.fromEntries(ids.map((id): [number, Placed] => [id, { who }]));

/** Four people of one name. The thumb on each parcel tells whose it is. */
export default {
  items: {
    ...of('node_1', 1, 2, 3, 4, 5),
    ...of('node_2', 6, 7, 8, 9, 10),
    ...of('node_3', 11, 12, 13, 14),
    ...of('node_4', 15, 16, 17, 18),
  },
  closing: [show('coat', 0.3), say('coat')],
} satisfies PlaceListOptions;
