import { sounds } from '../../../../kit/index.ts';
import { gm } from '../../../../kit/sound/recipe.ts';

/** A nursery tune with two notes missing. */
export default sounds('f19913', {
  tune: ['fx', gm('harmonica', 'C5 D5 - C5 C5 D5 - C5', { step: 0.2, len: 0.22 })],
});
