import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import { LYING, STANDING } from './places.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23438,
  level,
  texts,
  things: [
    sprite('board=board', { at: spot(288, 232), ownOrigin: true, scale: 0.9 }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`tidy${i + 1}=tidy${i + 1}`, { at: spot(186 + i * 27, 348), ownOrigin: true, active: false }),
    ),
  ],
  people: {
    nan: { at: spot(STANDING.x, STANDING.y), scale: STANDING.scale },
    nv: { at: spot(LYING.x, LYING.y), scale: LYING.scale },
  },
  front: [
    sprite('ball=ball', { at: spot(LYING.x, 560), ownOrigin: true }),
    sprite('armsNv=armsNv', { at: spot(LYING.x, 560), ownOrigin: true }),
    sprite('handbag=handbag', { at: spot(196, 550) }),
    sprite('calls=calls', { at: spot(520, 570), active: false }),
    sprite('weights=weights', { at: spot(530, 576) }),
    sprite('towel=towel', { active: false }),
  ],
  above: [
    lastScene(
      'after',
      actor('talks', screenSpot(652, 1300), { scale: 1.3 }),
      actor('done', screenSpot(340, 1380), { scale: 1.4 }),
      standing('ball=rest', screenSpot(340, 1020)),
      standing('limp', screenSpot(340, 1020)),
    ),
  ],
});
