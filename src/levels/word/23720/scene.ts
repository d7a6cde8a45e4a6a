import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23720,
  level,
  texts,
  things: [sprite('armchair=armchair', { at: spot(720, 700), ownOrigin: true })],
  people: { boy: { at: spot(280, 690) }, girl: { at: spot(720, 706), tall: 350 } },
  front: [
    ...Array.from({ length: 11 }, (_, i) => sprite(`ware${i + 1}=ware${i + 1}`, { at: spot(500, 500), active: false })),
    sprite('desk=desk', { at: spot(270, 740), ownOrigin: true }),
    sprite('shouji=shouji', { at: spot(500, 660) }),
    sprite('seeds=seeds', { at: spot(812, 586) }),
    sprite('kettle=kettle', { at: spot(240, 540), active: false }),
  ],
});
