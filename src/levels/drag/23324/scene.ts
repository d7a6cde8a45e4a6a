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
      sprite('crowd=crowd', { at: screenSpot(500, 1050), ownOrigin: true }),
      actor('pours', screenSpot(296, 1290), { scale: 1.14 }),
      actor('ghost', screenSpot(540, 1310), { scale: 0.86, opacity: 205 }),
      sprite('milk=milk', { at: screenSpot(506, 920), ownOrigin: true }),
      actor('pulse', screenSpot(726, 1304), { scale: 0.98 }),
      actor('guo', screenSpot(180, 1420), { scale: 0.9 }),
    ),
  ],
});
