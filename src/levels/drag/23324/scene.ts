import { actor, lastScene, type Piece, pileScene, screenSpot, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import { FOOT, STREET } from './street.ts';
import texts from './texts.ts';

export default pileScene({
  id: -23324,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  rows: 3,
  scenery: [sprite('pole=pole', { at: [0, -96], ownOrigin: true })],
  innocent: [
    sprite('hook=hook', { at: [4, 176], ownOrigin: true }),
    sprite('model=model', { at: [280, 6], ownOrigin: true }),
  ],
  pieces: Object.fromEntries(
    STREET.map(({ id, at: [x, y], scale }, i) => [
      id,
      { at: [x, y + FOOT * scale], scale, turns: true, z: i } satisfies Piece,
    ]),
  ),
  above: [
    lastScene(
      'found',
      sprite('crowd=crowd', { at: screenSpot(500, 1130), ownOrigin: true }),
      sprite('dog=dog', { at: screenSpot(632, 1262), ownOrigin: true }),
      actor('ghost', screenSpot(500, 1290), { scale: 1.25, opacity: 178 }),
      sprite('painted=painted', { at: screenSpot(500, 1290), ownOrigin: true }),
      actor('paints', screenSpot(252, 1300), { scale: 0.96 }),
      sprite('bucket=bucket', { at: screenSpot(334, 1326), ownOrigin: true }),
      actor('pulse', screenSpot(754, 1304), { scale: 0.96 }),
    ),
  ],
});
