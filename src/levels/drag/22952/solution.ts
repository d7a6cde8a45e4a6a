import type { Solution } from '../../../common/contract.ts';
import { leadAll } from '../../../common/drag/followSolution.ts';
import level from './index.ts';

const { 1: top, ...others } = level.places;

/** The soup comes last. */
export default { win: [...leadAll(others), ...leadAll({ 1: top, ...others }, 1)] } satisfies Solution;
