/** 程诺's flat on a Saturday: everything has been cleaned twice. */
import { cast, LOOKS } from '../../../../kit/cast/index.ts';
import { onFeet, prop } from '../../../../kit/draw/index.ts';
import { rig, rigOf } from '../../../../kit/figures/index.ts';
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
  headGirl: head(LOOKS.yanLi),
  headGirl2: head(LOOKS.xuKe),
  banner: card(scene(place('livingRoom', { things: 'furniture' })), [
    cast('yanLi', { mood: 'smug', pose: 'hips' }),
    cast('xuKe', { mood: 'happy', pose: 'wave' }),
  ]),
});
