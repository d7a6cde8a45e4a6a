import { lastPicture, sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Fourteen dishes on the turntable, clockwise from the top. */
const dish = (i: number): XY => {
  const way = ((90 - i * (360 / 14)) * Math.PI) / 180;
  return [Math.cos(way) * 226, 6 + Math.sin(way) * 218];
};

export default stripScene({
  id: -22909,
  level,
  texts,
  frame: 'frame',
  over: [lastPicture('settled')],
  front: [sprite('bill=bill', { at: [96, -60], angle: 12 })],
  size: [98, 110],
  sizes: { 51: [150, 169] },
  plates: false,
  // Everybody who has been served reaches for the bill, too.
  links: Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => {
      const [x, y] = dish(i);
      const at: XY = [x * 0.58, 6 + (y - 6) * 0.58];
      return [i + 1, { at, angle: 270 - i * (360 / 14), picture: `reach${i % 3}` }];
    }),
  ),
  spots: { 51: [0, 6], ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, dish(i)])) },
});
