/*
 * Assigns sound recipes to the level's named and numbered cues and its music.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22984', {
  door: 'creak',
  fridge: 'door',
  spark: 'fire',
  1001: 'pour',
  1002: 'crack',
  1003: 'bubbles',
  1004: 'drop',
  1005: 'cut',
  1012: 'till',
  bgm: 'mood:night',
});
