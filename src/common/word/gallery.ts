/** People who look on from above a board of words: a strip of a picture under the task line. */
import { mask, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { wide } from '../level/levelScene.ts';

/** Where the task line ends. */
export const TOP = 455;
const SCALE = 0.75;
/** Lowest line of the picture that is seen; so much of its height lies above it as the strip has room for. */
const FOOT = 510;

/** The picture 'gallery' with things placed by `spot`; at a height of 240, y from 190 to 510 can be seen. */
export const galleryOf = (things: readonly Prefab[], height = 240, foot = FOOT): Prefab[] => [
  mask(
    'galleryWindow',
    { at: [0, TOP - height / 2], size: [750, height] },
    wide(),
    node(
      'map',
      { at: [0, (foot - 390) * SCALE - height / 2], size: [1000, 780], scale: SCALE },
      sprite('gallery=gallery', { size: [1000, 780] }),
      ...things,
    ),
  ),
  sprite('line-top', { picture: 'common/ink', at: [0, TOP], size: [750, 8] }, wide()),
  sprite('line-foot', { picture: 'common/ink', at: [0, TOP - height], size: [750, 8] }, wide()),
];
