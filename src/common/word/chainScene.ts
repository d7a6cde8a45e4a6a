/** The scene of lines hidden in a grid: cells over the whole width, one layer that feels the finger. */
import { label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { backdrop, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { WordChainLevel } from './WordChainLevel.ts';

export interface ChainScene extends LevelFolder<WordChainLevel> {
  /** Between the background and the grid. */
  things?: readonly Prefab[];
}

/**
 * The letters and the column count come from the level's own options, so the grid is laid out from
 * the same values the level is given.
 */
export function chainScene({ things = [], ...folder }: ChainScene): Prefab {
  const { str = '', column = 8 } = optionsOf<WordChainLevel>(folder.level) ?? {};
  // A last row that is only partly filled counts as a whole one: 20 letters in 8 columns make 3
  // rows.
  const rows = Math.ceil(str.length / column);
  const pitch = 700 / column;
  return levelScene(
    { type: WordChainLevel, ...folder },
    backdrop(),
    ...things,
    node(
      'wordGridNode',
      {},
      ...[...str].map((letter, i) => {
        // Cells run row by row from the top left: with 8 columns, cell 10 is in row 1, column 2,
        // at x = (2 - 3.5) * 87.5 = -131.25.
        const [row, x] = [Math.floor(i / column), i % column];
        // A '#' becomes an inactive cell instead of being left out, because chainSolution finds
        // cells by their index among the children.
        return sprite(
          `i:${row}j:${x}`,
          {
            picture: 'common/card',
            at: [(x - (column - 1) / 2) * pitch, ((rows - 1) / 2 - row) * pitch - 130],
            size: [pitch - 4, pitch - 2],
            active: letter !== '#',
          },
          label('lbWord', letter, { at: [0, 3], fontSize: 44, inner: true }),
        );
      }),
    ),
    node('touchLayer', { at: [0, -130], size: [740, rows * pitch + 20] }),
  );
}
