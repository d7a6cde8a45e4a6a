/** 严丽's kitchen: every sentence is made here. */
import { cast } from '../../../../kit/cast/index.ts';
import { prop } from '../../../../kit/draw/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

export default pictures('f23474', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture' })),
  8: prop('dumpling', 66),
  banner: card(scene(place('kitchen', { things: 'furniture' })), [
    cast('yanLi', { mood: 'smug', pose: 'hips' }),
    cast('chengNuo', { mood: 'dizzy', pose: 'think' }),
  ]),
});
