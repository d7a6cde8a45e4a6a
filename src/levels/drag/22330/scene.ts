/*
 * Lays out the seats from TABLES and hangs an inactive full bowl 62 above each. The closing in
 * index.ts shows these bowls by name, as full plus the id, and moves them by -26, so they end at
 * -88, the offset of the clues. Spot 10 replaces the grid's own entry, while its bowl keeps the
 * grid's position.
 */
import { actor, grid, lastScene, node, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import level, { TABLES } from './index.ts';
import texts from './texts.ts';

/**
 * 180 and 222 repeat the distances between bowls and between tables in the wall picture.
 */
const seats = grid(TABLES, [180, 222], 252);

export default stripScene({
  id: -22330,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 60] })],
  frame: 'own',
  placed: 'done',
  size: [118, 133],
  clues: [0, -88],
  plates: false,
  spots: { ...seats, 10: { at: [-270, 4], as: 'granny', acts: true, scale: 0.72 } },
  innocent: [node('ladle', { at: [-262, 180], size: [150, 220] })],
  front: [
    ...Object.entries(seats).map(([id, [x, y]]) =>
      sprite(`full=full${id}`, { at: [x, y - 62], ownOrigin: true, active: false }),
    ),
  ],
  above: [
    lastScene(
      'throne',
      sprite('court=court', { at: screenSpot(0, 0), ownOrigin: true }),
      sprite('chair=chair', { at: screenSpot(500, 1170), ownOrigin: true }),
      actor('queen', screenSpot(500, 1044), { scale: 1.3, by: 'lap' }),
      sprite('crown=crown', { at: screenSpot(500, 730), ownOrigin: true }),
      sprite('basin=basin', { at: screenSpot(500, 1216), ownOrigin: true }),
      standing('dirty', screenSpot(682, 1330), { scale: 0.96 }),
      standing('dirty=dirty2', screenSpot(320, 1330), { scale: 0.8 }),
    ),
  ],
});
