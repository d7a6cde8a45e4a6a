/*
 * Builds the strip's board and its closing scene from the shared numbers in calls.ts.
 */
import { actor, lastScene, screenSpot, standing, stripScene } from '../../../common/drag/index.ts';
import { CALLS, FACE, PHONE } from './calls.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `active: !i` is true for index 0 alone, so one call picture starts active although all lie at
 * PHONE. Every call has the same spot, FACE.
 */
export default stripScene({
  id: -22910,
  level,
  texts,
  board: [
    standing('wall', [0, 0]),
    actor('nosy', [352, -330], { scale: 1.2 }),
    actor('reads', [-262, -300], { scale: 1.2 }),
    actor('sleeps', [-118, -318], { scale: 1.2 }),
    standing('before', [0, 0]),
    standing('phone', PHONE),
    ...CALLS.map((id, i) => standing(`call${id}`, PHONE, { active: !i })),
  ],
  plates: false,
  above: [
    lastScene(
      'lap',
      actor('he', screenSpot(290, 1350), { scale: 1.86 }),
      actor('she', screenSpot(724, 1346), { scale: 1.86 }),
      standing('row', screenSpot(500, 1316)),
    ),
  ],
  spots: CALLS.map((id) => [id, FACE] as const),
});
