import { type Placed, type PlaceListOptions, say } from '../../../common/place/index.ts';

const of = (who: string, ...ids: number[]) => Object.fromEntries(ids.map((id): [number, Placed] => [id, { who }]));

/** The cards have dealt five roles, and none fits. */
export default {
  items: {
    ...of('node_1', 1, 2, 3, 4),
    ...of('node_2', 5, 6, 7, 8),
    ...of('node_3', 9, 10, 11),
    ...of('node_4', 12, 13, 14, 15),
    ...of('node_5', 16, 17, 18),
  },
  closing: [say('case')],
} satisfies PlaceListOptions;
