import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23041,
  level,
  texts,
  things: [sprite('headEnd=headEnd', { at: spot(500, 520) })],
  people: {
    nvyou: { at: spot(500, 770), scale: 0.92 },
    awake: { at: spot(500, 770), scale: 0.92, active: false },
    girl: { at: spot(262, 706) },
    boy: { at: spot(738, 706) },
  },
  front: [
    sprite('quilt=quilt', { at: spot(500, 680) }),
    sprite('message=message', { at: spot(420, 676), ownOrigin: true, active: false }),
    sprite('stamp=stamp', { active: false }),
  ],
});
