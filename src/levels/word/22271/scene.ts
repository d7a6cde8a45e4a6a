import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22271,
  level,
  texts,
  things: [
    sprite('screen=screen', { at: spot(496, 394), ownOrigin: true }),
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`sign${i + 1}=sign${i + 1}`, { at: spot(496, 394), ownOrigin: true, active: false }),
    ),
  ],
  // His floor is her ceiling, and their faces are level.
  people: { girl: { at: spot(300, 726) }, boy: { at: spot(706, 112), angle: 180 } },
  front: [
    sprite('jar=jar', { at: spot(500, 590) }),
    sprite('drops=drops', { at: spot(500, 560), active: false }),
    sprite('ground=ground', { at: spot(496, 394), ownOrigin: true, active: false }),
  ],
});
