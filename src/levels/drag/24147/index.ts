import { bump, effect, moveTo, say, type TokenOptions, wear } from '../../../common/drag/index.ts';

export default {
  rules: [
    {
      on: 'pen1',
      do: 'drop',
      onto: 'feet',
      needs: ['area_6'],
      done: '2',
      uses: true,
      runs: [moveTo('pen1', { x: 2, y: -232 }, 0.2), wear('nai', 'whole'), say('warm')],
    },
  ],
  closing: [bump('stool')],
  runs: {
    1: [wear('nai', 'coat')],
    3: [wear('nai', 'scarf')],
    4: [wear('nai', 'hat')],
    5: [wear('nai', 'socks')],
    6: [wear('nai', 'gloves'), effect('pour')],
    7: [wear('nai', 'shawl')],
    9: [wear('nai', 'vest')],
  },
} satisfies TokenOptions;
