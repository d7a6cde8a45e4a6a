import { actor, lastScene, pileScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import { BOARDS, COLUMNS, PLACES, WRONG } from './case.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22756,
  level,
  texts,
  outlines: true,
  scenery: [actor('thief', [0, -250], { scale: 1.2 }), sprite('pane=pane', { ownOrigin: true })],
  innocent: [standing('silica', [COLUMNS[3], BOARDS[3]]), standing('camera', [0, 438]), standing('bunny', [306, -446])],
  pieces: Object.fromEntries(PLACES.map(([id, at]) => [id, { at, in: WRONG[id] }])),
  above: [
    lastScene(
      'honour',
      actor('statue', screenSpot(556, 936), { scale: 1.05, by: 'lap' }),
      standing('barrier', screenSpot(540, 1326)),
      standing('prints', screenSpot(500, 875)),
      standing('ours', screenSpot(840, 1262)),
      actor('ghost', screenSpot(208, 1516), { scale: 1.15 }),
    ),
  ],
});
