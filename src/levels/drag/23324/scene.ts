import { type Piece, pileScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -23324,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  rows: 3,
  pieces: Object.fromEntries(
    Array.from({ length: 24 }, (_, i) => [
      i + 1,
      { at: [((i % 12) - 5.5) * 122, -14 - Math.floor(i / 12) * 134], turns: true, z: i } satisfies Piece,
    ]),
  ),
});
