/*
 * Pairs the level's events with sound recipes under one key.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30004', {
  swarm: 'bee',
  settled: 'drop@1.2',
  reached: 'sting',
  gone: 'horn',
  crack: 'crack',
  ram: 'knock',
  bgm: 'mood:lively',
});
