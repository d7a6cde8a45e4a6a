import { sprite, stripScene, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const [X, Y] = [0, -26];
const SPOTS: Record<string, XY> = {
  1: [-276, 396],
  2: [-92, 410],
  3: [92, 410],
  4: [276, 396],
  6: [-290, 206],
  7: [290, 206],
  8: [-290, 8],
  9: [290, 8],
  10: [-290, -190],
  11: [-98, -236],
  12: [98, -236],
  13: [290, -190],
  14: [0, -424],
};
/** Everybody's hand points at the board. */
const hand = ([x, y]: XY) => {
  const way = Math.atan2(Y - y, X - x);
  return {
    at: [x + Math.cos(way) * 112, y + Math.sin(way) * 112] as const,
    angle: (way * 180) / Math.PI,
    picture: 'hand',
  };
};

export default stripScene({
  id: -22840,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 330] }), sprite('table=table', { at: [X, Y - 20] })],
  frame: 'own',
  front: [
    sprite('chariot=chariot', { at: [0, -46] }),
    sprite('letter=letter', { at: [0, -112], angle: 4, scale: 0.86, active: false }),
  ],
  sizes: { 5: [150, 169] },
  spots: { ...SPOTS, 5: [0, 158] },
  links: Object.fromEntries(Object.entries(SPOTS).map(([id, at]) => [id, hand(at)])),
});
