import { lastScene, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { COLUMNS, feet, HEADS, SIZE } from './staging.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23126,
  level,
  texts,
  front: [sprite('cat=cat', { at: [286, 226], ownOrigin: true })],
  innocent: [
    sprite('sparrow=sparrow', { at: [344, 256] }),
    sprite('ladder=ladder', { at: [300, -340], ownOrigin: true }),
  ],
  frame: 'nobody',
  size: [104, 126],
  clues: [0, -56],
  cluesGo: true,
  plates: false,
  // Whoever carries somebody has his head before that one's knees.
  spots: COLUMNS.flatMap((ids, column) =>
    ids.map((id, tier) => [id, { at: feet(column, tier), as: `on${id}`, acts: true, scale: SIZE }] as const).reverse(),
  ),
  above: [
    lastScene(
      'stairs',
      sprite('columns=columns', { at: screenSpot(0, 0), ownOrigin: true }),
      ...HEADS.map(([x, y], i) =>
        sprite(`paw=paw${i}`, { at: screenSpot(x, y + 22), active: false, angle: i * 20 - 40 }),
      ),
      sprite('stroller=stroller', { at: screenSpot(846, 660), ownOrigin: true }),
    ),
  ],
});
