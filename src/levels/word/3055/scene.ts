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
  things: [passing('road', { at: spot(500, 390), speed: 0, width: 1200 })],
  people: { node_mon: { at: spot(330, 700), tall: 370 }, node_girl: { at: spot(650, 706) } },
  front: [
    sprite('packet=packet', { at: spot(476, 520), active: false }),
    sprite('arrow=move_node', { at: spot(676, 560), active: false }),
    sprite('potato=potato', { active: false }),
  ],
  above: [
    lastScene(
      'dawn',
      standing('referee', screenSpot(236, 1200), { scale: 1.25 }),
      actor('escorted', screenSpot(710, 1250), { scale: 1.1 }),
      actor('escort', screenSpot(490, 1250), { scale: 1.1 }),
    ),
  ],
});
