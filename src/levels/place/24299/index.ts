import { bump, cutTo, effect, hide, itemsOf, type PlaceListOptions, pause, show } from '../../../common/place/index.ts';

/** One comes for a photo, one to live. The perfume has invited every mosquito of the lake. */
export default {
  items: {
    ...itemsOf('role1', 2, 3, 4, 5, 6, 12),
    ...itemsOf('role2', 1, 7, 8, 9, 10, 11),
    13: { onto: 'areaTrashCan', needs: ['bag'], later: true, runs: [effect('drop'), hide('flies', 0.4)] },
  },
  rules: [{ on: 'touchAreaPerfume', done: 'bag', runs: [effect('zip'), bump('bao')] }],
  closing: [effect('camera'), show('flash'), pause(0.15), cutTo('shot')],
} satisfies PlaceListOptions;
