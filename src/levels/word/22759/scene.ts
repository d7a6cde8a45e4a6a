/*
 * Puts the pictures of this level in their places, first for the duel and then for the last
 * screen, where the coordinates are those of screenSpot instead of spot.
 */
import { actor, duelScene, lastScene, on, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Sock, scarf and peg start inactive. On the last screen both ledges follow the two people, whose
 * lower halves they have to cover.
 */
export default duelScene({
  id: -22759,
  level,
  texts,
  // Two windows at two heights: hers is the upper one.
  people: { nv1: { at: spot(290, 714), tall: 484 }, nv2: { at: spot(712, 776) } },
  innocent: [sprite('sock=sock1', { at: spot(272, 362), scale: 1.3, active: false })],
  front: [
    sprite('scarf=sock2', { at: on('nv1', 'neck'), active: false }),
    standing('sill1', spot(262, 624)),
    standing('sill2', spot(738, 680)),
    sprite('peg=peg', { active: false }),
  ],
  above: [
    lastScene(
      'home',
      actor('farewell', screenSpot(246, 1346), { scale: 1.04 }),
      actor('welcome', screenSpot(752, 1394), { scale: 1.04 }),
      actor('settled', screenSpot(404, 862), { scale: 1.26 }),
      actor('returns', screenSpot(596, 846), { scale: 1.26 }),
      standing('ledge', screenSpot(150, 1236)),
      standing('ledge2', screenSpot(850, 1274)),
    ),
  ],
});
