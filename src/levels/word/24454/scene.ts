/*
 * Places three people on the landing, the maid sitting and the other two on their feet, with the
 * bride on the stairs behind them. The props take part by name when index.ts shows, moves or
 * throws them. A second set of figures waits in the last scene, which a win cuts to.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The lintel comes after the bride so that its wall can cover her down to the feet. Crunch and
 * candy start inactive; index.ts shows crunch before step 7 and hides it before step 8. The name
 * doors must match the one in cutTo.
 */
export default duelScene({
  id: -24454,
  level,
  texts,
  things: [
    actor('bride', spot(774, 236), { by: 'lap', scale: 0.74 }),
    standing('lintel', spot(0, 0)),
    standing('seat', spot(266, 690)),
    sprite('crunch=crunch', { at: spot(678, 300), active: false }),
  ],
  people: {
    girl: { at: spot(266, 590), by: 'lap', tall: 250 },
    panguan: { at: spot(462, 704), scale: 0.97 },
    nan: { at: spot(690, 712), tall: 320 },
  },
  innocent: [standing('shoe', spot(366, 716))],
  front: [sprite('candy=candy', { active: false })],
  above: [
    lastScene(
      'doors',
      actor('awake', screenSpot(790, 800), { by: 'lap', scale: 0.95 }),
      actor('granny', screenSpot(452, 1190), { scale: 0.9 }),
      actor('sister', screenSpot(214, 1260)),
      actor('groom', screenSpot(742, 1300), { scale: 1.1 }),
      standing('bouquet', screenSpot(600, 1290), { angle: 70 }),
    ),
  ],
});
