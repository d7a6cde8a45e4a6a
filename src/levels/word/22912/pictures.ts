/** 程诺's flat on a Saturday: everything has been cleaned twice. */
import { cast, LOOKS } from '../../../../kit/cast/index.ts';
import { onFeet, prop } from '../../../../kit/draw/index.ts';
import { rig, rigOf } from '../../../../kit/figures/index.ts';
import { bust, head } from '../../../../kit/people/index.ts';
import { place, put, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';

const cat = (flip: boolean) => onFeet(prop('cat', 120, { flip }));

export default pictures('f22912', {
  bg: scene(place('livingRoom', { size: 'full', things: 'all', accent: '#FF9B8B' })),
  girl: rig(LOOKS.yanLi, { animation: 'idle', talk: 'talk', animation2: 'shocked', animation3: 'love' }),
  girl2: rig(LOOKS.xuKe, { animation: 'idle', talk: 'talk', animation2: 'shocked', animation3: 'sob' }),
  momo: rigOf(cat(false), { animation: 'breathe' }),
  momo_left: rigOf(cat(false), { animation2: 'shake' }),
  momo_right: rigOf(cat(true), { animation3: 'shake' }),
  headGirl: head(LOOKS.yanLi),
  headGirl2: head(LOOKS.xuKe),
  banner: scene(
    place('livingRoom', { things: 'furniture' }),
    put(bust({ ...LOOKS.yanLi, mood: 'smug', pose: 'hips' }), 330, 780, { scale: 1.5 }),
    put(bust({ ...LOOKS.xuKe, mood: 'happy', pose: 'wave' }), 680, 780, { scale: 1.5 }),
    put(cast('chengNuo', { mood: 'scared' }), 500, 520, { scale: 0.8, behind: 'sofa' }),
  ),
});
