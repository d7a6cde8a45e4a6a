import {
  collapses,
  effect,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  say,
  show,
  swap,
  works,
} from '../../../common/place/index.ts';

const site = (needs: string[], first?: Placed['first']): Placed => ({ onto: 'site', needs, ...(first && { first }) });
const HUT = ['1', '21', '22', '23', '24', '25', '26', '28', '32', '33', '34', '36'];

/** One quiet afternoon. Without wood the hut falls, without leaves she finds him; the ribbon tells. */
export default {
  items: {
    1: site([], works('shovel', 'hammer')),
    21: site(['1'], works('pickaxe', 'hammer')),
    22: site(['21'], works('pestal', 'knock')),
    23: site(['22']),
    24: site(['23']),
    25: site(['24'], works('nail', 'hammer')),
    26: site(['24']),
    28: site(['24']),
    32: site(['24']),
    33: site(['24']),
    34: site(['24']),
    36: site(['24']),
    37: site(['26']),
    38: {
      onto: 'site',
      needs: ['23'],
      runs: [pause(0.5), effect('cut'), swap('38', 'snipped'), pause(0.5)],
      judges: [
        [HUT, collapses([...HUT, '37', 'snipped'], ['man'])],
        [['37'], [pause(0.4), effect('gasp'), show('woman', 0.2), say('115')]],
      ],
    },
  },
  closing: [say('114'), effect('sneak'), show('bush', 0.1), moveBy('bush', { x: -60 }, 0.5)],
} satisfies PlaceListOptions;
