import { cutTo, effect, hide, type Placed, type PlaceListOptions } from '../../../common/place/index.ts';

/** On the left 严丽, on the right 方冬梅. Nobody furnishes a nest that is not there. */
const hers = (hold: number): Placed => ({ onto: 'left', needs: ['34'], hold });
const theirs = (hold: number): Placed => ({ onto: 'right', needs: ['35'], hold });

export default {
  items: {
    34: { onto: 'left', hold: 4 },
    27: hers(3),
    21: { ...hers(2), runs: [hide('wife1')] },
    31: hers(4),
    36: hers(4),
    33: hers(3),
    30: hers(3),
    25: hers(3),
    41: hers(2),
    28: hers(4),
    35: { onto: 'right', hold: 3 },
    26: theirs(2),
    32: { ...theirs(4), runs: [hide('wife2')] },
    23: theirs(3),
    22: theirs(4),
    24: theirs(2),
    37: theirs(3),
    42: theirs(4),
    38: theirs(3),
    29: theirs(3),
  },
  closing: [effect('bird'), cutTo('chosen')],
} satisfies PlaceListOptions;
