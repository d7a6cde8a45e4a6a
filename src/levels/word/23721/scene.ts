import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23721,
  level,
  texts,
  things: Array.from({ length: 18 }, (_, i) => {
    const [n, dish] = [i % 9, i < 9 ? `dish${i + 1}=dish${i + 1}` : `burnt=burnt${i - 8}`];
    return sprite(dish, { at: spot(352 + n * 36, 452 + (n % 2) * 12), ownOrigin: true, active: false });
  }),
  people: {
    ma: { at: spot(560, 630), scale: 0.74, active: false },
    ba: { at: spot(440, 630), scale: 0.74, active: false },
    nan: { at: spot(250, 706) },
    nv: { at: spot(750, 706) },
  },
  front: [
    sprite('tub=tub', { at: spot(500, 690) }),
    sprite('fish=fish', { at: spot(500, 656) }),
    sprite('cat=cat', { at: spot(610, 716), ownOrigin: true, active: false }),
    sprite('pan=pan', { active: false }),
  ],
});
