/** The scene of mixed-up names: places in rows of three, a picture for every name that stands, and perhaps people above them who look on. */
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { backdrop, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { galleryOf } from './gallery.ts';
import { halvesOf, WordSwapLevel, type WordSwapOptions } from './WordSwapLevel.ts';

export interface SwapScene extends LevelFolder<WordSwapLevel> {
  /** Every half has a picture, too: 'l1' and 'r1' are those of the first name. */
  drawn?: boolean;
  /**
   * Who looks on from above the names, by `spot`, before the picture 'gallery': y from 190 to 510 is seen; with `rows: 3` in the
   * level's options it is a whole scene, from 30 to 700.
   */
  gallery?: readonly Prefab[];
}

/** Rows of three when all names are there at once. */
const ROWS = 5;

/** Pictures '1', '2' … belong to the names in their order. */
export function swapScene({ drawn = false, gallery, ...folder }: SwapScene): Prefab {
  const options: Partial<WordSwapOptions> = optionsOf<WordSwapLevel>(folder.level) ?? {};
  const { names = [], joint = '', riddles, rows = ROWS } = options;
  const page = rows * 3;
  // With people above them, the names move closer together.
  const [height, pitch, top] = gallery ? [122, 132, 148 - (ROWS - rows) * 132] : [152, 176, 362];
  const size: XY = [232, height];
  const placeOf = (i: number): XY => [(i % 3) * 243 - 243, top - Math.floor((i % page) / 3) * pitch];
  const words = drawn
    ? {
        at: [0, 24 - (height - 20) / 2] as const,
        size: [riddles ? 68 : 96, 34] as const,
        fontSize: gallery ? 25 : 28,
        fit: 'shrink' as const,
      }
    : { size: [92, height - 52] as const, fontSize: 36 };
  const at = halvesOf(options);
  const riddle = (i: number, text: string): Prefab =>
    sprite(
      `left${i}`,
      { picture: 'common/card', active: i < page, at: [at.left, 0], size: [138, height - 24], tint: 0xffd9de },
      // One line for each half of the sentence.
      label('text', text.replace('，', '\n'), {
        at: [0, 3],
        size: [128, height - 36],
        fontSize: 29,
        fit: 'shrink',
        inner: true,
      }),
    );
  const half = (side: 'left' | 'right', i: number, text: string): Prefab =>
    sprite(
      `${side}${i}`,
      { picture: 'common/card', active: i < page, at: [at[side], 0], size: [riddles ? 78 : 106, height - 24] },
      drawn &&
        sprite(`${side.charAt(0)}${i + 1}=drawing`, {
          at: [0, gallery ? 16 : 18],
          scale: gallery ? 0.7 : 1,
          inner: true,
        }),
      label('text', text, { ...words, inner: true }),
    );
  return levelScene(
    { type: WordSwapLevel, ...folder },
    backdrop(),
    ...(gallery ? galleryOf(gallery, 388 - top, rows < ROWS ? 700 : undefined) : []),
    node(
      'itemParentNode',
      {},
      ...names.map((_, i) =>
        sprite(`place${i}`, { picture: 'common/slot-empty', active: i < page, at: placeOf(i), size }),
      ),
      ...names.flatMap(([left, right], i) => [
        riddles ? riddle(i, riddles[i] ?? left) : half('left', i, left),
        half('right', i, right),
      ]),
      ...names.map(([left, right], i) =>
        sprite(
          `done${i}`,
          { picture: 'common/slot-found', at: placeOf(i), size, active: false },
          sprite(`${i + 1}=icon${i}`, { ...(gallery ? { at: [0, 22], scale: 0.68 } : { at: [0, 20] }), inner: true }),
          label('text', left + joint + right, {
            at: [0, 24 - height / 2],
            size: [212, 38],
            fontSize: 30,
            fit: 'shrink',
            inner: true,
          }),
        ),
      ),
    ),
  );
}
