import { actor, lastScene, screenSpot, standing, stripScene, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const [OUT, IN] = [296, 128];
const rows = [264, 92, -80, -252];

const spots = Object.fromEntries(
  rows.flatMap((y, row) =>
    [-OUT, -IN, IN, OUT].map((x, i): [number, XY] => [
      [
        [3, 1, 2, 10],
        [4, 5, 11, 12],
        [6, 7, 13, 14],
        [8, 9, 15, 16],
      ][row]?.[i] ?? 0,
      [x, y],
    ]),
  ),
);

export default stripScene({
  id: -23472,
  level,
  texts,
  innocent: [thing('monk', [0, 262], { scale: 0.82, z: 5 }), thing('mop', [0, -180], { angle: 5, scale: 0.9 })],
  above: [
    lastScene(
      'street',
      actor('fang', screenSpot(500, 1010), { scale: 1.1 }),
      standing('red', screenSpot(334, 1310), { scale: 1.3 }),
      standing('blue', screenSpot(666, 1310), { scale: 1.3 }),
      actor('square', screenSpot(334, 1110), { scale: 1.3, by: 'lap' }),
      actor('round', screenSpot(666, 1110), { scale: 1.3, by: 'lap' }),
    ),
  ],
  frame: 'own',
  placed: 'done',
  size: [118, 133],
  sizes: { 1: [144, 162], 2: [144, 162] },
  plates: false,
  // What is cut off lies below the mirror.
  links: Object.fromEntries(
    Object.entries(spots).flatMap(([id, [x, y]]) => (Number(id) > 2 ? [[id, [x, y - 80]]] : [])),
  ),
  spots,
});
