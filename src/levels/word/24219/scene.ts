import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24219,
  level,
  texts,
  replies: 4,
  things: Array.from({ length: 8 }, (_, i) =>
    sprite(`guest${i + 1}=guest${i + 1}`, { ownOrigin: true, active: false }),
  ),
  people: {
    duan: { at: spot(500, 690), active: false },
    boy: { at: spot(250, 690) },
    girl: { at: spot(750, 690) },
  },
  front: [
    sprite('stall1=stall1', { at: spot(250, 650), ownOrigin: true }),
    sprite('stall2=stall2', { at: spot(750, 650), ownOrigin: true }),
    sprite('sock=sock', { active: false }),
    sprite('slipper=slipper', { active: false }),
  ],
});
