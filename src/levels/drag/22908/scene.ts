import { sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Two on each of seven floors, from the bottom. */
const step = (i: number): XY => [i % 2 ? 268 : -268, -746 + Math.floor(i / 2) * 225];

export default stripScene({
  id: -22908,
  level,
  texts,
  frame: 'nobody',
  size: [136, 153],
  clues: [0, -76],
  plates: false,
  start: 525,
  over: [sprite('bun=bun', { at: [0, 118], scale: 0.16 })],
  spots: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, step(i)])),
});
