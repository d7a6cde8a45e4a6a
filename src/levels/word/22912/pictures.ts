import { C, hand, LOOKS, onFeet, prop, rigOf, rival } from '../../../../kit/index.ts';
import { head } from '../../../../kit/people/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const cat = (flip: boolean) => onFeet(prop('cat', 120, { flip }));

export default pictures('f22912', {
  bg: scene(place('livingRoom', { things: 'furniture', accent: '#FF9B8B' })),
  girl: rival('yanLi', { pose: 'hips', mood: 'smug', look: 1 }),
  girl2: rival('xuKe', { pose: 'hold', mood: 'happy', look: -1 }),
  momo: rigOf(cat(false), { animation: 'breathe' }),
  momo_left: rigOf(cat(false), { animation2: 'shake' }),
  momo_right: rigOf(cat(true), { animation3: 'shake' }),
  head1: head(LOOKS.yanLi),
  head2: head(LOOKS.xuKe),
  banner: card.rivals(
    C.pink,
    { ...LOOKS.yanLi, mood: 'smug' },
    { ...LOOKS.xuKe, mood: 'happy' },
    prop('wrapped-gift', 104),
    [hand('open', { size: 0.7 }), 66, 130],
    [hand('open', { size: 0.7 }), 236, 130, { flip: true }],
  ),
});
