import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f23358', {
  1: 'sheep',
  2: 'drumroll',
  3: 'message',
  4: 'train',
  5: 'duck',
  6: 'engine',
  7: 'thunder',
  8: 'snore',
  9: 'kidsYay',
  10: 'knock',
});
