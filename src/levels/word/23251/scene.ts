/*
 * Sets out the duel with its three people, the grill in front of them and the hat beside, and lays
 * the last screen above it. There the debtor is turned by 180 degrees and hangs head down over the
 * singer and the girl, with the coins between them.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23251,
  level,
  texts,
  people: {
    // He rises from behind the grill; his face stays below his own words.
    boy: { at: spot(300, 750), scale: 0.94 },
    // She pushes him forward.
    girl: { at: spot(756, 652) },
    man: { at: spot(596, 710), scale: 0.98 },
  },
  front: [standing('grill', spot(500, 640)), sprite('coin=coin', { active: false })],
  innocent: [thing('hat', spot(760, 706))],
  above: [
    lastScene(
      'rain',
      actor('floater', screenSpot(500, 450), { scale: 1.05, angle: 180 }),
      standing('string', screenSpot(0, 0)),
      actor('singer', screenSpot(680, 1340), { scale: 1.06 }),
      actor('creditor', screenSpot(300, 1336), { scale: 1.06 }),
      standing('coins', screenSpot(0, 0)),
    ),
  ],
});
