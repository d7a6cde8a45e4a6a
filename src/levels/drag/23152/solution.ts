/*
 * Ranks the cats first and then taps toy and pocketful, in that order at the end because the
 * pocket's rule needs all the cats placed.
 */
import { type Solution, tap } from '../../../common/contract.ts';
import { rankSolution } from '../../../common/drag/stripSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The tip searched is filtered out of a copy, so the texts that the scene uses keep it.
 */
const { win } = rankSolution(
  { ...texts, tips: texts.tips.filter(({ id }) => id !== 'searched') },
  level.places,
  'places',
  level.sits,
);

export default { win: [...win, tap('toy'), tap('pocketful')] } satisfies Solution;
