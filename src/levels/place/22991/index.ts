import { cutTo, hide, type Placed, type PlaceListOptions, show, wear } from '../../../common/place/index.ts';

const day = (...needs: string[]): Placed => ({ who: 'node_1', needs });
const night = (...needs: string[]): Placed => ({ who: 'node_2', needs });

/** One bed in two shifts, and the sun shines into the face of the first. Washing waits for the rack, clues wait for the board. */
export default {
  items: {
    12: day(),
    13: day('16'),
    14: day('16'),
    15: day(),
    16: day(),
    17: day(),
    18: day(),
    19: day(),
    20: { ...day(), runs: [hide('sunbeam'), show('dim'), wear('shou', 'asleep', 1)] },
    21: day('16'),
    33: night('37'),
    34: night('37'),
    35: night('37'),
    36: night(),
    37: night(),
    38: night(),
    39: night(),
    40: night(),
    41: night(),
    42: night('37'),
  },
  closing: [cutTo('noon')],
} satisfies PlaceListOptions;
