/*
 * Puts the wall, its frames and the closing photo together into one scene. Sizes and spots are
 * worked out from places.ts, while the rules come from index.ts.
 */
import {
  actor,
  lastScene,
  screenSpot,
  sprite,
  standing,
  stripScene,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import { HUNG, PLACES, WINDOW } from './places.ts';
import texts from './texts.ts';

const { scale, x: aside, y: up } = HUNG;

/**
 * Places count downwards and spots upwards, so y changes its sign: frame 14 at -270, -236 hangs at
 * -144, 233.8. The strip names each id of PLACES once; a new frame has to go into both.
 */
export default stripScene({
  id: -22411,
  level,
  texts,
  frame: 'own',
  plates: false,
  size: [WINDOW[0] * scale, WINDOW[1] * scale],
  board: [sprite('wall=wall', { at: [0, -20] }), standing('ladder', [-292, -334], { scale: 0.9 })],
  innocent: [thing('nail', [288, -192]), thing('gecko', [284, -272]), actor('fang', [-292, -110], { scale: 0.72 })],
  front: [standing('shards', [-150, -324], { scale: 0.7 })],
  above: [
    lastScene(
      'photo',
      actor('runner', screenSpot(640, 1400), { scale: 1.18 }),
      sprite('grab=grab', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
  strip: [27, 5, 14, 23, 10, 19, 28, 16, 25, 3, 12, 21, 30, 8],
  spots: Object.fromEntries(
    Object.entries(PLACES).map(([id, [x, y]]): [string, XY] => [id, [x * scale + aside, up - y * scale]]),
  ),
});
