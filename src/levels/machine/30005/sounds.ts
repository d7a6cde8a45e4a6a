/*
 * Pairs events with sounds; SchoolYard itself plays 'reached' on a collision.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30005', {
  swarm: 'kidsYay',
  shot: 'boing',
  burst: 'pop',
  reached: 'pick',
  gone: 'referee',
  bgm: 'mood:morning',
});
