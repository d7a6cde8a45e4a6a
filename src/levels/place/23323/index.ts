import { cutTo, type Placed, type PlaceListOptions } from '../../../common/place/index.ts';

const hers: Placed = { who: 'node_1' };
const his: Placed = { who: 'node_2' };

/** Ten things that were wanted, and ten that look like them; one of them surprises even the cashier. */
export default {
  items: {
    17: hers,
    12: hers,
    11: hers,
    16: hers,
    18: hers,
    13: hers,
    15: hers,
    14: hers,
    20: hers,
    19: hers,
    8: his,
    6: { who: 'node_3', onto: 'node_2/side' },
    5: his,
    10: his,
    7: his,
    4: his,
    9: his,
    2: his,
    1: his,
    3: his,
  },
  closing: [cutTo('mops')],
} satisfies PlaceListOptions;
