/*
 * Builds the scene from case.ts, which gives each piece its own place and the one it starts in.
 */
import { actor, lastScene, pileScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import { BOARDS, COLUMNS, PLACES, WRONG } from './case.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Piece 3, for example, belongs at 174, 374 (board 326 plus UP) and starts in place 13, as WRONG
 * says. The other things stand directly on a board or the floor.
 */
export default pileScene({
  id: -22756,
  level,
  texts,
  outlines: true,
  scenery: [actor('thief', [0, -250], { scale: 1.2 }), sprite('pane=pane', { ownOrigin: true })],
  innocent: [
    standing('silica', [COLUMNS[3], BOARDS[3]]),
    standing('camera', [0, 438]),
    standing('bunny', [314, -446]),
    standing('seat', [146, -446]),
  ],
  pieces: Object.fromEntries(PLACES.map(([id, at]) => [id, { at, in: WRONG[id] }])),
  above: [
    lastScene(
      'honour',
      standing('lady', screenSpot(262, 1050)),
      actor('statue', screenSpot(610, 896), { scale: 1.05, by: 'lap' }),
      standing('barrier', screenSpot(600, 1262)),
      standing('visitors', screenSpot(500, 1318)),
    ),
  ],
});
