import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import { LYING, STANDING } from './places.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23438,
  level,
  texts,
  things: [
    sprite('board=board', { at: spot(288, 296), ownOrigin: true, scale: 0.9 }),
    sprite('boardNow=boardNow', { at: spot(288, 296), ownOrigin: true, scale: 0.9, active: false }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`tidy${i + 1}=tidy${i + 1}`, { at: spot(186 + i * 27, 448), ownOrigin: true, active: false }),
    ),
    sprite('flatNv=flatNv', { at: spot(LYING.x, 680), ownOrigin: true }),
    sprite('flatNan=flatNan', { at: spot(LYING.x, 680), ownOrigin: true, active: false }),
  ],
  people: {
    nan: { at: spot(STANDING.x, STANDING.y), scale: STANDING.scale },
    nvAfter: { at: spot(STANDING.x, STANDING.y), scale: STANDING.scale, active: false },
    nv: { at: spot(LYING.x, LYING.y), scale: LYING.scale },
  },
  front: [
    sprite('edge=edge', { at: spot(360, 690), ownOrigin: true }),
    sprite('armsNv=armsNv', { at: spot(LYING.x, 690), ownOrigin: true }),
    sprite('armsNan=armsNan', { at: spot(LYING.x, 690), ownOrigin: true, active: false }),
    sprite('handbag=handbag', { at: spot(196, 650) }),
    sprite('calls=calls', { at: spot(520, 670), active: false }),
    sprite('weights=weights', { at: spot(530, 676) }),
    sprite('towel=towel', { active: false }),
  ],
});
