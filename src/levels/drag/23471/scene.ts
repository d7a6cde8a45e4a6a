/*
 * Feeds one seat table into three places: the spots for the pieces, their sizes, and the crew
 * sitting in the boat on the last scene. A seat moved in `SEATS` therefore moves in play and in
 * the ending alike.
 */
import { lastScene, screenSpot, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import type { XY } from '../../../engine/scene/prefab.ts';
import { BoatLevel } from './BoatLevel.ts';
import level from './index.ts';
import { BOW, SEATS } from './seats.ts';
import texts from './texts.ts';

/** Of whoever sits in the boat, with a hat and what is swung. */
const SIZE: XY = [178, 180];

/**
 * `BOW` counts y down, so its y is negated for the dragon: [0, 276] becomes [0, -276]. The entry
 * for 35 must follow the spread to override `SIZE`.
 */
export default stripScene({
  id: -23471,
  level,
  texts,
  kind: BoatLevel,
  board: [sprite('wall=wall')],
  innocent: [standing('dragon', [BOW[0], -BOW[1]]), standing('duck', [318, -262])],
  above: [
    lastScene(
      'adrift',
      standing(
        'crew',
        screenSpot(500, 776),
        { angle: 70, scale: 0.9 },
        ...SEATS.filter(([id]) => id !== '35').map(([id, at]) =>
          sprite(`done${id}=at${id}`, { at, size: SIZE, inner: true }),
        ),
        sprite('drums=drums', { ownOrigin: true, inner: true }),
      ),
      standing('third', screenSpot(740, 1262), { scale: 1.16 }),
      standing('second', screenSpot(536, 1256), { scale: 1.24 }),
      standing('first', screenSpot(280, 1248), { scale: 1.46 }),
    ),
  ],
  frame: 'nobody',
  placed: 'done',
  size: [149, 126],
  sizes: { ...Object.fromEntries(SEATS.map(([id]) => [id, SIZE])), 35: [142, 120] },
  clues: [0, -54],
  plates: false,
  spots: SEATS,
});
