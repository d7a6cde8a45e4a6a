/*
 * Derives the winning moves from the level, with a tap on phoneNode for 99, and lists two builds
 * that throw the switch too early.
 */
import { pull, tap, wait } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

const { win } = placeSolution(level, { 99: [tap('phoneNode')] }, texts);

export default {
  // A ladle is for eating, one thinks.
  win: [pull('40', 'ye', 'nodeList', [0, 200]), wait(2), ...win],
  lose: [giving(level, 48, 38), giving(level, 48, 44, 45, 37, 46, 43, 38)],
};
