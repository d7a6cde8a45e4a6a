import { C, head, LOOKS, prop } from '../../../../kit/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

export default pictures('f23474', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture' })),
  8: prop('dumpling', 66),
  banner: card.halves(
    [C.yellow, [head({ ...LOOKS.yanLi, mood: 'happy' }), 151, 98, { scale: 1.25 }]],
    [C.red, [head({ ...LOOKS.yanLi, mood: 'angry' }), 151, 98, { scale: 1.25 }]],
  ),
});
