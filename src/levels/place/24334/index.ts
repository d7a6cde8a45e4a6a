import { effect, type Placed, type PlaceListOptions, say } from '../../../common/place/index.ts';

const of = (who: string, ...ids: number[]) => Object.fromEntries(ids.map((id): [number, Placed] => [id, { who }]));

/** Zero degrees in two kitchens. */
export default {
  items: {
    ...of('north', 53, 38, 48, 43, 52, 47, 36, 51, 46, 41),
    ...of('south', 37, 50, 45, 40, 42, 49, 44, 39, 35, 34),
  },
  closing: [effect('phone'), say('call')],
} satisfies PlaceListOptions;
