import { heartScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Fourteen places round the table, clockwise from the top. */
const place = (i: number): XY => {
  const way = ((90 - i * (360 / 14)) * Math.PI) / 180;
  return [Math.cos(way) * 308, 6 + Math.sin(way) * 196];
};

export default heartScene({
  id: -23958,
  level,
  texts,
  frame: 'own',
  front: [
    sprite('wedding=wedding', { at: [0, 20], active: false }),
    sprite('party=party', { at: [0, 0], active: false }),
  ],
  size: [94, 106],
  plates: false,
  twins: [[8, 11]],
  spots: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, place(i)])),
});
