import {
  cutTo,
  effect,
  hide,
  itemsOf,
  type Placed,
  type PlaceListOptions,
  pause,
  say,
  show,
  wear,
} from '../../../common/place/index.ts';

/** In the rush everybody has taken what is another one's: it comes to light with the thing it is in. */
const inside = (who: string, later: string, ...needs: string[]): Placed => ({ who, later, needs });

/** Photo day. One wants to play, one is late, and the eldest takes nothing before her head is covered: by what is still a curtain. */
export default {
  items: {
    ...itemsOf('node_1', 2, 4, 5),
    ...itemsOf('node_2', 7, 8, 12, 13),
    // What they slept in has covered it so far, and neither takes it off before the eldest is covered.
    1: { who: 'node_1', needs: ['20'], runs: [wear('nv1', 'nightcap', 0)] },
    9: { ...inside('node_2', '14', '20', '14'), runs: [wear('nv2', 'turban', 0)] },
    21: { onto: 'curtain', first: [show('jiandao'), effect('cut'), pause(1), hide('jiandao')] },
    20: { who: 'node_3', needs: ['21'], later: true, runs: [wear('nv3', 'calm', 1)] },
    // Whatever else she is given has to wait until her head is covered.
    ...itemsOf({ who: 'node_3', needs: ['20'] }, 14, 16),
    3: inside('node_1', '16', '16'),
    // What it is made for, nobody needs today: the hair tie was her lace.
    6: inside('node_2', '7', '7', '8'),
    10: inside('node_2', '1', '1'),
    // The bus sounds its horn.
    11: inside('node_1', '12', '12'),
    15: inside('node_3', '4', '20', '4'),
    17: inside('node_3', '5', '20', '5'),
    18: inside('node_3', '8', '20', '8'),
    19: inside('node_3', '2', '20', '2'),
  },
  opening: [wear('nv1', 'nightcap', 1), wear('nv2', 'turban', 1)],
  closing: [
    wear('nv1', '1', 0),
    wear('nv1', 'fringe', 1),
    wear('nv2', '9', 0),
    wear('nv2', 'fringe', 1),
    effect('pop'),
    say('both'),
    effect('camera'),
    cutTo('photos'),
  ],
} satisfies PlaceListOptions;
