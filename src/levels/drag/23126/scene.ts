import { lastScene, screenSpot, sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** From the mattress up: each stands on two shoulders, and all of it leans toward the branch. */
const TIERS = [[56], [1, 2], [3, 4, 5], [6, 7, 8], [9, 10, 11], [12, 13], [14]];
const feet = (tier: number, i: number, count: number): XY => [
  (i - (count - 1) / 2) * 104 - 130 + tier * 15 + (tier === 3 ? 30 : 0),
  tier * 84 - 334,
];

export default stripScene({
  id: -23126,
  level,
  texts,
  front: [sprite('cat=cat', { at: [190, 212], scale: 0.85 })],
  innocent: [
    sprite('sparrow=sparrow', { at: [300, 196] }),
    sprite('ladder=ladder', { at: [236, -326], ownOrigin: true }),
  ],
  frame: 'nobody',
  size: [112, 126],
  clues: [0, -56],
  cluesGo: true,
  plates: false,
  spots: TIERS.flatMap((ids, tier) =>
    ids.map((id, i) => [id, { at: feet(tier, i, ids.length), as: `on${id}`, acts: true, scale: 0.38 }] as const),
  ),
  above: [
    lastScene(
      'stairs',
      sprite('columns=columns', { at: screenSpot(500, 875), ownOrigin: true }),
      sprite('stroller=stroller', { at: screenSpot(760, 640), ownOrigin: true }),
    ),
  ],
});
