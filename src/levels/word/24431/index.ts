import { cutTo, effect, type PlaceListOptions } from '../../../common/place/index.ts';

/**
 * One suitcase, two holidays. What belongs to whom the posters tell: crabs pinch bare toes on his beach, and there is
 * a hot spring on her mountain. Both dress in the order in which one can.
 */
export const his = ['shirt', 'shorts', 'socks', 'sandal', 'straw', 'mask', 'fins', 'ring', 'shades'];
export const hers = [
  'down',
  'pants',
  'boots',
  'wool',
  'goggles',
  'scarf',
  'gloves',
  'muffs',
  'knee',
  'towel',
  'skates',
  'pack',
];
/** What cannot be put on any more once this is. */
const FIRST: Readonly<Record<string, string[]>> = {
  sandal: ['socks'],
  ring: ['shirt', 'shorts'],
  boots: ['pants'],
  knee: ['pants'],
  muffs: ['wool'],
  gloves: ['scarf'],
  pack: ['down'],
};
const worn = (who: string, ids: readonly string[]) =>
  Object.fromEntries(ids.map((id) => [id, { who, needs: FIRST[id] ?? [] }]));

export default {
  costs: 10,
  // The last strip is pasted up, and both posters are one island.
  closing: [effect('rip'), cutTo('island')],
  items: { ...worn('a1', his), ...worn('a2', hers) },
} satisfies PlaceListOptions;
