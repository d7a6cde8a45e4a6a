/*
 * Sets the stage for the duel: it takes the pictures by their keys and gives each a place, from
 * the street at the back to the sledge in front, with the dawn screen on top for the end. What
 * starts inactive waits for its round.
 */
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

/**
 * Both buses share spot and scale, so one can replace the other without a jump. The road's width
 * must equal that of its drawn strip, 1200.
 */
export default duelScene({
  id: 3055,
  level,
  texts,
  things: [
    passing('road', { at: spot(500, 390), speed: 0, width: 1200 }),
    standing('bus', spot(330, 604), { scale: 0.86 }),
    standing('busLate', spot(330, 604), { scale: 0.86, active: false }),
  ],
  people: {
    node_mon: { at: spot(412, 734), scale: 1.16, tall: 370, z: 1 },
    node_girl: { at: spot(637, 728), scale: 1.16 },
  },
  front: [
    standing('sledge', spot(252, 772)),
    sprite('packet=packet', { at: spot(476, 520), active: false }),
    sprite('arrow=move_node', { at: spot(676, 560), active: false }),
    sprite('potato=potato', { active: false }),
  ],
  above: [
    lastScene(
      'dawn',
      standing('referee', screenSpot(228, 1326), { scale: 0.7 }),
      actor('escorted', screenSpot(606, 1300), { scale: 1.42 }),
      actor('escort', screenSpot(402, 1300), { scale: 1.42 }),
      standing('score', screenSpot(792, 1326)),
    ),
  ],
});
