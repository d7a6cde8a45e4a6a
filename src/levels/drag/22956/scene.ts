import { type Piece, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const print = (i: number): Piece => ({
  at: [((i % 8) - 3.5) * 184, 272 - Math.floor(i / 8) * 172],
  angle: [0, 8, -6, 0, 5, -8, 0, 6][i % 8],
});

export default pileScene({
  id: -22956,
  level,
  texts,
  wide: 'bg',
  outlines: true,
  rows: 3,
  front: [sprite('note=note', { at: [186, 84], active: false })],
  pieces: Object.fromEntries(Array.from({ length: 24 }, (_, i) => [i + 1, print(i)])),
});
