import type { WaterSortOptions } from '../../../common/machine/index.ts';

const EMPTY = [0, 0, 0, 0];

/** Two orders in small bottles, four in tall ones, and five that nobody had reckoned with. A bottle is missing each time: somebody sleeps in it, somebody stands on it. */
export default {
  stuck: 'stuck',
  deliveries: [
    {
      bottle: 'small',
      layers: [[2, 4, 2, 4], [4, 2, 4, 2], EMPTY],
      at: [
        [-150, -96],
        [150, -96],
        [0, -402],
      ],
    },
    {
      bottle: 'tall',
      layers: [[3, 5, 2, 1], [3, 5, 1, 2], [1, 5, 2, 3], [1, 3, 2, 5], EMPTY, EMPTY],
      at: [
        [-240, -96],
        [-80, -96],
        [80, -96],
        [240, -96],
        [-240, -402],
        [-80, -402],
      ],
      spare: { by: 'napJar', stool: 'napJar', lifts: [], up: 0 },
    },
    {
      bottle: 'own',
      layers: [[4, 2, 1, 4], [5, 5, 1, 1], [2, 2, 2, 3], [1, 3, 3, 3], [4, 4, 5, 5], EMPTY, EMPTY],
      at: [
        [-240, -96],
        [-80, -96],
        [80, -96],
        [240, -96],
        [-240, -402],
        [-80, -402],
        [80, -402],
      ],
      spare: { by: 'trainee', stool: 'stool', lifts: ['trainee'], up: 74 },
      colours: ['#F4FAFF', '#9FB0C8', '#FF9ECF', '#FF9A4D', '#5A63B8'],
    },
  ],
} satisfies WaterSortOptions;
