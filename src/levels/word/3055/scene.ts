import {
  actor,
  duelScene,
  lastScene,
  passing,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: 3055,
  level,
  texts,
  things: [
    passing('road', { at: spot(500, 390), speed: 0, width: 1200 }),
    standing('bus', spot(440, 640), { scale: 1.5 }),
    standing('busLate', spot(440, 640), { scale: 1.5, active: false }),
  ],
  people: { node_mon: { at: spot(436, 712), tall: 370, z: 1 }, node_girl: { at: spot(630, 706) } },
  front: [
    standing('sledge', spot(290, 762)),
    sprite('packet=packet', { at: spot(476, 520), active: false }),
    sprite('arrow=move_node', { at: spot(676, 560), active: false }),
    sprite('potato=potato', { active: false }),
  ],
  above: [
    lastScene(
      'dawn',
      standing('referee', screenSpot(248, 1326), { scale: 0.88 }),
      actor('escorted', screenSpot(572, 1300), { scale: 1.2 }),
      actor('escort', screenSpot(400, 1300), { scale: 1.2 }),
      standing('score', screenSpot(792, 1326)),
    ),
  ],
});
