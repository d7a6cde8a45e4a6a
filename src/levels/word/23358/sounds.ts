/*
 * Gives each of the ten calls its noise, by number.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f23358', {
  1: 'sheep',
  2: 'train',
  3: 'duck',
  4: 'engine',
  5: 'thunder',
  6: 'drumroll',
  7: 'message',
  8: 'snore',
  9: 'kidsYay',
  10: 'knock',
});
