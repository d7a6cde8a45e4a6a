import { cutTo, effect, type PlaceListOptions } from '../../../common/place/index.ts';

/** One suitcase, two holidays: what goes to the beach, and what into the snow. */
export const his = ['shirt', 'shorts', 'sandal', 'straw', 'mask', 'fins', 'ring', 'shades', 'towel'];
export const hers = [
  'down',
  'pants',
  'boots',
  'wool',
  'goggles',
  'gloves',
  'scarf',
  'muffs',
  'knee',
  'socks',
  'skates',
  'pack',
];

export default {
  costs: 10,
  // The last strip is pasted up, and both posters are one island.
  closing: [effect('rip'), cutTo('island')],
  items: {
    ...Object.fromEntries(his.map((id) => [id, { who: 'a1' }])),
    ...Object.fromEntries(hers.map((id) => [id, { who: 'a2' }])),
  },
} satisfies PlaceListOptions;
