import { arm, C, effect, LOOKS, line, onFeet, priceTag, prop, rig, rigOf } from '../../../../kit/index.ts';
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
  banner: card.whole(
    C.purple,
    arm('fist', { sleeve: '#FF86AE', size: 1.9 }),
    { x: 232, y: 84, turn: -8 },
    [prop('watch', 96, { turn: 82 }), 112, 100],
    [line('M0,0Q14,22 6,40', '#3D2436', 5), 74, 130],
    [priceTag('租', { width: 104, turn: 12 }), 96, 152],
  ),
});
