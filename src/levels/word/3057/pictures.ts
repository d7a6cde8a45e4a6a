/** The lane in front of the house, where everybody can watch. */
import { cast, LOOKS } from '../../../../kit/cast/index.ts';
import { onFeet, prop } from '../../../../kit/draw/index.ts';
import { effect, rig, rigOf } from '../../../../kit/figures/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const MOVES = { daiji: 'idle', shuohua: 'talk', shengqi: 'angry', kaixin: 'laugh', zha: 'burnt' } as const;

export default pictures('f3057', {
  bg: scene(place('street', { size: 'full', things: 'all' })),
  sk: rig({ ...LOOKS.jiaHao, mood: 'smug' }, MOVES),
  sk_1: rig(LOOKS.xuKe, MOVES),
  sk_2: rig(LOOKS.zhongLi, { daiji: 'idle', zha: 'burnt' }),
  fire: rigOf(onFeet(prop('fire', 330)), { animation: 'breathe' }),
  dian: rigOf(prop('high-voltage', 120), { animation: 'shake' }),
  boom: effect('explosion'),
  banner: card(scene(place('street', { things: 'furniture' })), [
    cast('jiaHao', { mood: 'smug', pose: 'hips' }),
    cast('xuKe', { mood: 'doubt', pose: 'crossed' }),
  ]),
});
