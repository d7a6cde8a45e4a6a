/*
 * Turns the list in street.ts into the pieces of a pile scene and adds the closing picture. Ids,
 * positions and sizes come from `STREET`, so people are moved there and not here.
 */
import { actor, lastScene, type Piece, pileScene, screenSpot, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { FOOT, STREET } from './street.ts';
import texts from './texts.ts';

/**
 * `STREET` gives the feet, a piece its middle: id 10 goes to 290 + 96 * 0.78 = 364.88. `z` follows
 * the list, so those in front cover those behind.
 */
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
      standing('lookout', screenSpot(500, 1130)),
      actor('ghost', screenSpot(494, 1300), { scale: 1.6, opacity: 178 }),
      standing('painted', screenSpot(494, 1300), { scale: 1.28 }),
      standing('culprit', screenSpot(792, 1322)),
      actor('paints', screenSpot(214, 1306), { scale: 1.1 }),
      standing('bucket', screenSpot(312, 1336)),
    ),
  ],
});
