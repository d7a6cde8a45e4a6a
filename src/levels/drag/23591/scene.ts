import { DressLevel, node, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const FIGURE = [116, -20] as const;
const LAMP = [-262, 230] as const;
/** From the skin outward. */
const LAYERS = [17, 15, 34, 13, 11, 16, 14, 5, 1, 4, 2, 3, 39, 12, 6, 7, 8, 9, 10, 18, 19];

export default stripScene({
  id: -23591,
  level,
  texts,
  kind: DressLevel,
  placed: 'on',
  size: [500, 760],
  sizes: { 35: [240, 240] },
  plates: false,
  strip: [1, 2, 3, 4, 5, 6, 7, 8, 10, 9, 11, 12, 13, 14, 15, 16, 17, 18, 19],
  spots: [...LAYERS.map((id) => [id, FIGURE] as const), [35, LAMP]],
  front: [
    sprite('roses=roses', { at: [0, 0], active: false }),
    node(
      'areaLayer',
      {},
      node('head', { at: [116, 190], size: [330, 290] }),
      node('collar', { at: [116, 50], size: [330, 170] }),
      node('body', { at: [116, -120], size: [420, 400] }),
      node('waist', { at: [80, -130], size: [400, 230] }),
      node('hand', { at: [280, -84], size: [190, 230] }),
      node('feet', { at: [116, -300], size: [330, 150] }),
    ),
    node('lampTouch', { at: [...LAMP], size: [150, 150] }),
  ],
});
