import { stripSolution } from '../../../common/drag/stripSolution.ts';
import { type Solution, tap, wait } from '../../../common/level/moves.ts';
import texts from './texts.ts';

const { win } = stripSolution({ ...texts, tips: texts.tips.filter(({ id }) => id !== '35') });

export default { win: [...win, wait(0.4), tap('lampTouch')] } satisfies Solution;
