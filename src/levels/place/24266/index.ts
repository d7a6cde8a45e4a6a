import { effect, hide, itemsOf, type PlaceListOptions, pause, say, show, wear } from '../../../common/place/index.ts';

/** Photo day. One wants to play, one is late, and the eldest takes nothing before her head is covered: by what is still a curtain. */
export default {
  items: {
    ...itemsOf('node_1', 1, 2, 3, 4, 5, 6),
    ...itemsOf('node_2', 7, 8, 9, 10, 11, 12, 13),
    // What they slept in has covered it so far, and neither takes it off before the eldest is covered.
    1: { who: 'node_1', needs: ['20'], runs: [wear('nv1', 'nightcap', 0)] },
    9: { who: 'node_2', needs: ['20'], runs: [wear('nv2', 'turban', 0)] },
    21: { onto: 'curtain', first: [show('jiandao'), effect('cut'), pause(1), hide('jiandao')] },
    20: { who: 'node_3', needs: ['21'], later: true },
    // Whatever else she is given has to wait until her head is covered.
    ...itemsOf({ who: 'node_3', needs: ['20'] }, 14, 15, 16, 17, 18, 19),
  },
  opening: [wear('nv1', 'nightcap', 1), wear('nv2', 'turban', 1)],
  closing: [
    wear('nv1', '1', 0),
    wear('nv1', 'fringe', 1),
    wear('nv2', '9', 0),
    wear('nv2', 'fringe', 1),
    effect('pop'),
    say('both'),
    effect('swipe'),
    hide(['21', 'bowl', '6', '16']),
    show(['lifted', 'dad']),
    wear('nv3', 'laughs', 1),
  ],
} satisfies PlaceListOptions;
