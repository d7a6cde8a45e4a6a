import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24434,
  level,
  texts,
  replies: 2,
  pictured: 6,
  things: [sprite('lake=lake', { at: spot(500, 390), size: [1000, 780], active: false })],
  people: { nanSk: { at: spot(260, 706) }, nvSk: { at: spot(720, 706) } },
  front: [
    sprite('smoke=smoke', { at: spot(720, 560), active: false }),
    sprite('haul=haul', { at: spot(494, 590), ownOrigin: true, active: false }),
  ],
});
