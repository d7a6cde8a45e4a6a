/*
 * Seats the couple at a table between two palms and names the pieces that the steps in index.ts
 * show, hide or throw. The wire, the leaf and the sugar start inactive and wait for those steps.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Cube i stands 20 higher than the one before, about its height at scale 0.42. The remainders only
 * make the tower crooked: the first three sit at x 497, 503 and 500, tilted by -2, 0 and 2.
 */
export default duelScene({
  id: -23857,
  level,
  texts,
  things: [],
  people: {
    left: { at: spot(296, 596), scale: 0.94, tall: 450 },
    right: { at: spot(704, 596), scale: 0.94, tall: 450 },
    nan: { at: spot(362, 824), scale: 1.02 },
    nv: { at: spot(638, 824), scale: 1.02 },
  },
  front: [
    sprite('table=table', { at: spot(500, 712), ownOrigin: true, scale: 1.1 }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`sugar=cube${i + 1}`, {
        at: spot(500 + ((i * 5) % 3) * 3 - 3, 700 - i * 20),
        scale: 0.42,
        angle: ((i * 7) % 5) - 2,
        active: false,
      }),
    ),
    standing('wire', spot(694, 543), { active: false }),
    sprite('leaf=leaf', { active: false }),
  ],
  above: [
    lastScene(
      'cinema',
      actor('he', screenSpot(404, 900), { scale: 0.8 }),
      actor('she', screenSpot(596, 900), { scale: 0.8 }),
      standing('sill', screenSpot(0, 0)),
      actor('goes1', screenSpot(362, 1316), { scale: 1.2 }),
      actor('goes2', screenSpot(638, 1316), { scale: 1.2 }),
    ),
  ],
});
