import { bump, cutTo, effect, moveTo, type TokenOptions, wear } from '../../../common/drag/index.ts';

/** Her clothes come back in the order in which one puts them on, and not in that in which they catch the eye. */
export default {
  needs: { 1: [9, 5], 3: [1], 4: [9], 7: [1], 6: [3, 7], 8: [6] },
  rules: [
    {
      on: 'pen1',
      do: 'drop',
      onto: 'feet',
      needs: ['area_5', 'area_6'],
      done: '2',
      uses: true,
      runs: [moveTo('pen1', { x: 70, y: -312 }, 0.2), wear('nai', 'head')],
    },
  ],
  closing: [bump('stool'), cutTo('warm')],
  runs: {
    1: [wear('nai', 'coat')],
    3: [wear('nai', 'scarf')],
    4: [wear('nai', 'hat')],
    6: [wear('nai', 'gloves'), effect('pour')],
    7: [wear('nai', 'shawl')],
    8: [wear('nai', 'blanket')],
    9: [wear('nai', 'vest')],
  },
} satisfies TokenOptions;
