import { actor, basketScene, mask, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default basketScene({
  id: -22358,
  level,
  texts,
  goods: [20, 13, 11, 24, 16, 21, 14, 22, 10, 18, 25, 12, 19, 26, 15, 23, 17, 27],
  scenery: [
    actor('keeper', [262, -384], { scale: 0.68 }),
    sprite('call=call', { at: [-286, 360] }),
    mask('tub', { at: [-286, 360], size: [160, 140], radius: 13 }, sprite('water=water', { at: [0, -152] })),
  ],
  above: [sprite('flood=flood', { at: [0, 40], scale: 0.3, active: false })],
});
