import { cutTo, effect, type Placed, type PlaceListOptions, say } from '../../../common/place/index.ts';

const puts = (onto: 'left' | 'right', who: string, ...ids: number[]) =>
  Object.fromEntries(ids.map((id): [number, Placed] => [id, { who, onto, hold: 2 }]));

/** The same two on the same sofa, with and without her. */
export default {
  items: {
    ...puts('left', 'node_1', 15, 17, 18, 24, 22, 20),
    ...puts('left', 'node_2', 14, 16, 21, 23, 19),
    ...puts('right', 'node_3', 2, 10, 12, 11, 5),
    ...puts('right', 'node_4', 1, 7, 6, 8, 3, 4),
  },
  closing: [effect('phone'), say('call'), cutTo('call', 0.3)],
} satisfies PlaceListOptions;
