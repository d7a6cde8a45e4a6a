import { depends, drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';
import level from './index.ts';

/** The wrong idea first, with whichever heart is left. */
const tooEarly = depends((game) => {
  const heart = game.find('gold')?.children.findLast(({ active }) => active);
  return heart ? [drag(heart.key, 'area_2')] : [];
});

export default { win: [tooEarly, wait(0.5), ...spend(...level.asks)] } satisfies Solution;
