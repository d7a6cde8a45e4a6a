import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options as level } from './options.ts';

/** A bridge begins with its piers, one thinks. */
const idea = [pull('48', 'site'), wait(2)];
const built = [
  ...giving(level, 50, 49, 48),
  // What is flat must be a road, and what is grey holds.
  ...[pull('44', 'site'), wait(1.6)],
  ...giving(level, 47, 45),
  ...[pull('43', 'site'), wait(1.6)],
  ...giving(level, 44, 43),
];
/** Whoever listens hears what the bridge still lacks. */
const crossed = [42, 41, 52, 40, 39, 38].flatMap((id) => [wait(2.4), ...giving(level, id)]);

/** Whatever comes too early is tried all the same. */
const early = [43, 42, 41, 40, 39].flatMap((id) => [...giving(level, id), wait(1)]);

export default {
  win: [...idea, ...built, ...crossed, wait(2)],
  lose: [
    [...[48, 47, 45, 44].flatMap((id) => [...giving(level, id), wait(1)]), ...giving(level, 38)],
    [...giving(level, 50, 45, 47), ...early, ...giving(level, 44, 45, 43, 38)],
  ],
};
