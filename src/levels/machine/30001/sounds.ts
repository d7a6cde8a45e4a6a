/*
 * Names the music and the sound for each event here.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30001', {
  bgm: 'mood:grand',
  roll: 'start@1.4',
  seal: 'knock',
  wipe: 'rip@0.8',
  sleeper: 'cow',
});
