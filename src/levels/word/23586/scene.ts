import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23586,
  level,
  texts,
  people: { nan: { at: spot(290, 760), scale: 1 }, nv: { at: spot(710, 760), scale: 1 } },
  things: [
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`steam${i + 1}=steam${i + 1}`, { at: spot(500, 380), ownOrigin: true, active: false }),
    ),
    actor('waiter', spot(500, 650), { scale: 0.84, active: false }),
  ],
  front: [
    sprite('table=table', { at: spot(500, 690), ownOrigin: true }),
    sprite('shouji=nan_shouji', { at: spot(310, 640) }),
    sprite('shouji=nv_shouji', { at: spot(690, 640) }),
  ],
});
