import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24219,
  level,
  texts,
  replies: 4,
  list: 1,
  things: [
    ...Array.from({ length: 8 }, (_, i) => sprite(`guest${i + 1}=guest${i + 1}`, { ownOrigin: true, active: false })),
    sprite('seat=seat', { at: spot(590, 726), ownOrigin: true, active: false }),
  ],
  people: {
    duan: { at: spot(590, 726), active: false, tall: 430 },
    boy: { at: spot(330, 700) },
    girl: { at: spot(744, 700), scale: 0.84 },
  },
  innocent: [sprite('third=third', { at: spot(500, 256), ownOrigin: true })],
  front: [
    sprite('stall1=stall1', { at: spot(378, 640), ownOrigin: true }),
    sprite('stall2=stall2', { at: spot(756, 640), ownOrigin: true }),
    actor('prince', spot(336, 736), { active: false }),
    sprite('sock=sock', { active: false }),
    sprite('slipper=slipper', { active: false }),
  ],
});
