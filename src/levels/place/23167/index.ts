import { cutTo, hide, itemsOf, type Placed, type PlaceListOptions, pause, show } from '../../../common/place/index.ts';

const dad: Placed = { who: 'node_1' };
const girl: Placed = { who: 'node_2' };
/** The screen is looked at first: it shows who had what in hand. */
const lit = (name: string) => [show(name), pause(2.6), hide(name)];

/** Eight pairs, and the small pink one is never hers: she has grown out of it, he has not. Only of flasks, watches and umbrellas the new one is his: the photos know, and the hat on the post. */
export default {
  items: {
    ...itemsOf(dad, 40, 45, 37, 49, 34, 35, 38),
    ...itemsOf(girl, 41, 53, 51, 43, 48, 44, 42),
    36: { ...dad, first: lit('big1') },
    50: { ...girl, first: lit('big2') },
  },
  closing: [cutTo('blue')],
} satisfies PlaceListOptions;
