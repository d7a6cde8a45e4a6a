import { wait } from '../../../common/contract.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default {
  win: [wait(3), ...placeSolution(level, {}, texts).win],
  lose: [[wait(3), ...giving(level, 21, 7, 3, 19, 17, 12, 32, 30, 2)]],
};
