import { actor, lastScene, type Piece, pileScene, screenSpot, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { FOOT, STREET } from './street.ts';
import texts from './texts.ts';

export default pileScene({
  id: -23324,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  scenery: [standing('pole', [0, -96])],
  innocent: [standing('hook', [4, 176]), standing('model', [280, 6])],
  pieces: Object.fromEntries(
    STREET.map(({ id, at: [x, y], scale }, i) => [
      id,
      { at: [x, y + FOOT * scale], scale, turns: true, z: i } satisfies Piece,
    ]),
  ),
  above: [
    lastScene(
      'found',
      standing('crowd', screenSpot(500, 1130)),
      standing('dog', screenSpot(632, 1262)),
      actor('ghost', screenSpot(500, 1290), { scale: 1.25, opacity: 178 }),
      standing('painted', screenSpot(500, 1290)),
      actor('paints', screenSpot(252, 1300), { scale: 0.96 }),
      standing('bucket', screenSpot(334, 1326)),
      actor('pulse', screenSpot(754, 1304), { scale: 0.96 }),
    ),
  ],
});
