import { bump, effect, type Placed, type PlaceListOptions, say, show } from '../../../common/place/index.ts';

const of = (who: string, from: number) =>
  Object.fromEntries([0, 1, 2, 3, 4, 5].map((i): [number, Placed] => [from + i, { who }]));

/** Hat, top, trousers, shoes, neck and hand of three men, each in another one's. */
export default {
  items: { ...of('node_1', 38), ...of('node_2', 44), ...of('node_3', 50) },
  closing: [effect('swoosh'), show('leave', 0.2), bump('leave'), say('slips')],
} satisfies PlaceListOptions;
