import { actor, lastScene, pileScene, screenSpot, sprite } from '../../../common/drag/index.ts';
import { BOARDS, COLUMNS, PLACES, WRONG } from './case.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22756,
  level,
  texts,
  outlines: true,
  scenery: [actor('thief', [0, -250], { scale: 1.2 }), sprite('pane=pane', { ownOrigin: true })],
  innocent: [
    sprite('silica=silica', { at: [COLUMNS[3], BOARDS[3]], ownOrigin: true }),
    sprite('camera=camera', { at: [0, 438], ownOrigin: true }),
    sprite('bunny=bunny', { at: [306, -446], ownOrigin: true }),
  ],
  pieces: Object.fromEntries(PLACES.map(([id, at]) => [id, { at, in: WRONG[id] }])),
  above: [
    lastScene(
      'honour',
      actor('statue', screenSpot(556, 936), { scale: 1.05, by: 'lap' }),
      sprite('barrier=barrier', { at: screenSpot(540, 1326), ownOrigin: true }),
      sprite('prints=prints', { at: screenSpot(500, 875), ownOrigin: true }),
      sprite('ours=ours', { at: screenSpot(840, 1262), ownOrigin: true }),
      actor('ghost', screenSpot(208, 1516), { scale: 1.15 }),
    ),
  ],
});
