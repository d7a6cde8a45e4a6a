/** The scene of mixed-up names: places in rows of three, and a picture for every name that stands. */
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { backdrop, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { WordSwapLevel } from './WordSwapLevel.ts';

const SIZE: XY = [232, 152];
const placeOf = (i: number): XY => [(i % 3) * 243 - 243, 362 - Math.floor(i / 3) * 176];

export interface SwapScene extends LevelFolder<WordSwapLevel> {
  /** Every half has a picture, too: 'l1' and 'r1' are those of the first name. */
  drawn?: boolean;
}

/** Pictures '1', '2' … belong to the names in their order. */
export function swapScene({ drawn = false, ...folder }: SwapScene): Prefab {
  const { names = [], joint = '' } = optionsOf<WordSwapLevel>(folder.level) ?? {};
  const half = (side: 'left' | 'right', i: number, text: string, x: number): Prefab =>
    sprite(
      `${side}${i}`,
      { picture: 'common/card', at: [x, 0], size: [106, 128] },
      drawn && sprite(`${side.charAt(0)}${i + 1}=drawing`, { at: [0, 18] }),
      label('text', text, drawn ? { at: [0, -42], size: [96, 34], fontSize: 28 } : { size: [92, 100], fontSize: 36 }),
    );
  return levelScene(
    { type: WordSwapLevel, ...folder },
    backdrop(),
    node(
      'itemParentNode',
      {},
      ...names.map((_, i) => sprite(`place${i}`, { picture: 'common/slot-empty', at: placeOf(i), size: SIZE })),
      ...names.flatMap(([left, right], i) => [half('left', i, left, -55), half('right', i, right, 55)]),
      ...names.map(([left, right], i) =>
        sprite(
          `done${i}`,
          { picture: 'common/slot-found', at: placeOf(i), size: SIZE, active: false },
          sprite(`${i + 1}=icon${i}`, { at: [0, 20] }),
          label('text', left + joint + right, { at: [0, -52], size: [212, 38], fontSize: 30, fit: 'shrink' }),
        ),
      ),
    ),
  );
}
