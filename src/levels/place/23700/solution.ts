import { pull, type Solution, wait } from '../../../common/level/moves.ts';
import level from './index.ts';

/** Where the ox is, a young man would ask his friends. */
export default {
  win: [
    pull('15', 'selfie'),
    wait(2),
    ...Object.keys(level.items).flatMap((id) => [pull(id, `part_${id}`), wait(0.6)]),
    wait(2),
  ],
} satisfies Solution;
