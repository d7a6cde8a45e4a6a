/*
 * Ties each cue to a recipe; boom joins two with a plus.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30002', {
  swarm: 'bee',
  reached: 'sting',
  gone: 'dog',
  splash: 'splash',
  pop: 'pop',
  boom: 'bubbles+boom',
  bubble: 'bubbles',
});
