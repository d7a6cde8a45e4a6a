import { cutTo, hide, type Placed, type PlaceListOptions, pause, show } from '../../../common/place/index.ts';

const dad: Placed = { who: 'node_1' };
const girl: Placed = { who: 'node_2' };
/** The screen is looked at first. */
const lit = (name: string) => [show(name), pause(2), hide(name)];

/** Eight pairs, and the small pink one is never hers: she has grown out of it, he has not. */
export default {
  items: {
    40: dad,
    45: dad,
    36: { ...dad, first: lit('big1') },
    37: dad,
    49: dad,
    34: dad,
    35: dad,
    38: dad,
    41: girl,
    53: girl,
    50: { ...girl, first: lit('big2') },
    51: girl,
    43: girl,
    48: girl,
    44: girl,
    42: girl,
  },
  closing: [cutTo('blue')],
} satisfies PlaceListOptions;
