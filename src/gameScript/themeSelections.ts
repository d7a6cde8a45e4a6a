/** What the build makes themes of: each is a selection of all levels, by how they are played. */
import type { LevelRow } from '../common/contract.ts';

/** What a theme chooses by. */
export interface Candidate {
  /** Folder that the level stands in. */
  family: string;
  row: LevelRow;
}

interface Selection {
  themeName: string;
  has(level: Candidate): boolean;
}

const page = (number: 1 | 2 | 3 | 4 | 5 | 6) => (level: Candidate) => level.row.type?.includes(number) ?? false;
const [isHot, isSorting, isDressing, isPhoto] = [page(2), page(4), page(5), page(6)];

/** In the order of the menus, as themes 1, 2, 3 …: the hot ones, four buttons, and the rest in the list behind them. */
export const SELECTIONS: readonly Selection[] = [
  { themeName: '全网最火', has: (level) => isHot(level) || level.row.tag === 'hot' },
  { themeName: '吵架必赢', has: ({ family }) => family === 'word' },
  { themeName: '收拾残局', has: (level) => level.family === 'drag' || isSorting(level) },
  { themeName: '物归原主', has: (level) => level.family === 'place' || isDressing(level) },
  { themeName: '翻车现场', has: (level) => level.family === 'fix' || isPhoto(level) },
  { themeName: '火眼金睛', has: ({ family }) => family === 'find' },
  { themeName: '藏哪儿了', has: ({ family }) => family === 'spot' },
  { themeName: '九死一生', has: ({ family }) => family === 'story' },
  { themeName: '谁在撒谎', has: ({ family }) => family === 'case' },
  { themeName: '手残慎入', has: ({ family }) => family === 'machine' },
];
