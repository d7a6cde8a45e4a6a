import { bump, cutTo, effect, hide, type PileOptions, type Step } from '../../../common/drag/index.ts';

const lights = (...homes: readonly number[]): Step[] => homes.map((id) => hide(`dark${id}`, 0.3));

/**
 * Five windows are dark: what is the matter there one only hears, and each noise could be two things. Who has a wrong star
 * hung over the house says a little more. Somebody would not find his glasses in the dark: they come last, and he finds them.
 */
export default {
  deals: 'open',
  heap: 0.88,
  dis: 150,
  needs: { 6: [1, 5, 8, 9, 12, 14, 15] },
  // The spoon is so bright that one sees what drips next door.
  runs: { 1: lights(8), 8: lights(8), 5: lights(5), 9: lights(9), 12: lights(12), 6: lights(6) },
  closing: [effect('twinkle'), cutTo('found'), bump('glasses')],
} satisfies PileOptions;
