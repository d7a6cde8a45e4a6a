import { C, hand, LOOKS, onFeet, prop, rig, rigOf } from '../../../../kit/index.ts';
import { head } from '../../../../kit/people/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const cat = (flip: boolean) => onFeet(prop('cat', 120, { flip }));

export default pictures('f22912', {
  bg: scene(place('livingRoom', { size: 'full', things: 'all', accent: '#FF9B8B', without: ['cat'] })),
  girl: rig(LOOKS.yanLi, { animation: 'idle', talk: 'talk', animation2: 'shocked', animation3: 'love' }),
  girl2: rig(LOOKS.xuKe, { animation: 'idle', talk: 'talk', animation2: 'shocked', animation3: 'sob' }),
  momo: rigOf(cat(false), { animation: 'breathe' }),
  momo_left: rigOf(cat(false), { animation2: 'shake' }),
  momo_right: rigOf(cat(true), { animation3: 'shake' }),
  girlHead: head(LOOKS.yanLi),
  girl2Head: head(LOOKS.xuKe),
  banner: card.rivals(
    C.pink,
    { ...LOOKS.yanLi, mood: 'smug' },
    { ...LOOKS.xuKe, mood: 'happy' },
    prop('wrapped-gift', 104),
    [hand('open', { size: 0.7 }), 66, 130],
    [hand('open', { size: 0.7 }), 236, 130, { flip: true }],
  ),
});
