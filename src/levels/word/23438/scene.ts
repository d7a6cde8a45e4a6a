import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23438,
  level,
  texts,
  things: [
    sprite('board=board', { at: spot(500, 396) }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`tidy${i + 1}=tidy${i + 1}`, {
        at: spot(392 + i * 27, 562),
        ownOrigin: true,
        active: false,
      }),
    ),
  ],
  people: { nan: { at: spot(280, 706) }, nv: { at: spot(716, 706) } },
  front: [
    sprite('calls=calls', { at: spot(500, 640), active: false }),
    sprite('weights=weights', { at: spot(500, 690) }),
    sprite('towel=towel', { active: false }),
  ],
});
