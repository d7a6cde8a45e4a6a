/*
 * Shows three people through the gap of an open bag: they stand behind, and the bag's edges, its
 * lining and the sleeping books lie in front of them. Right answers move the two edges, and a win
 * cuts to a last scene with its own mother and son.
 */
import {
  actor,
  breathing,
  duelScene,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Both edges use the same flap picture, the lower one flipped by a y scale of -1, but need
 * separate names because index.ts moves them in opposite directions. The lining is drawn from the
 * upper edge's origin, so both start at (500, 286). In the last scene the stool is 96 high at
 * scale 1.3, so its top is near 1155; the son's feet at 1166 rest on it.
 */
export default duelScene({
  id: -24514,
  level,
  texts,
  people: {
    ma: { at: spot(268, 772), scale: 0.88 },
    girl: { at: spot(738, 728), scale: 0.88 },
    boy: { at: spot(500, 760), scale: 1.6, tall: 330 },
  },
  front: [
    // The gap through which they look in.
    standing('flap=upper', spot(500, 286)),
    standing('flap=lower', spot(500, 560), { scale: [1, -1] }),
    standing('lining', spot(500, 286)),
    standing('badge', spot(310, 634)),
    sprite('sleepers=sleepers', { at: spot(590, 716), ownOrigin: true }, breathing(3)),
    sprite('chalk=chalk', { active: false }),
    sprite('excuse=excuse', { active: false }),
  ],
  innocent: [thing('pencil', spot(296, 700))],
  above: [
    lastScene(
      'marks',
      standing('seat', screenSpot(370, 1250), { scale: 1.2 }),
      actor('mum', screenSpot(370, 1250), { scale: 1.75 }),
      standing('stool', screenSpot(728, 1280), { scale: 1.3 }),
      actor('son', screenSpot(728, 1166), { scale: 1.6 }),
    ),
  ],
});
