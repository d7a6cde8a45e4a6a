import { DressLevel, node, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const FIGURE = [116, -20] as const;
const LAMP = [-262, 230] as const;
/** From the skin outward. */
const LAYERS = [17, 11, 34, 13, 15, 16, 14, 12, 1, 4, 2, 3, 39, 5, 6, 7, 8, 9, 10, 18, 19];

export default stripScene({
  id: -23591,
  level,
  texts,
  kind: DressLevel,
  placed: 'on',
  size: [500, 760],
  sizes: { 35: [240, 240] },
  plates: false,
  strip: [13, 2, 18, 7, 1, 16, 10, 4, 14, 5, 19, 3, 12, 8, 17, 11, 6, 15, 9],
  spots: [...LAYERS.map((id) => [id, FIGURE] as const), [35, LAMP]],
  front: [
    sprite('roses=roses', { at: [0, 0], active: false }),
    node('figure', { at: [...FIGURE], size: [460, 690] }),
    node('lampTouch', { at: [...LAMP], size: [150, 150] }),
  ],
});
