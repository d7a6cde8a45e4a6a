import { drag, type Solution, wait } from '../../../common/contract.ts';
import { rankSolution } from '../../../common/drag/stripSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

const { win } = rankSolution(
  { ...texts, tips: texts.tips.filter(({ id }) => id !== 'fed') },
  level.places,
  'places',
  level.sits,
);

export default { win: [...win, wait(4), drag('boxes', 'director'), drag('boxes', 'bearer')] } satisfies Solution;
