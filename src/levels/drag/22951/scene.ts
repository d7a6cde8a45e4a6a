import { actor, grid, lastScene, screenSpot, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const days = grid(
  [
    [4, 13, 12, 11, 10],
    [9, 8, 7, 6, 5],
    [14, 3, 2, 1, 15],
  ],
  [144, 166],
  212,
);

export default stripScene({
  id: -22951,
  level,
  texts,
  board: [thing('wall', [0, 0])],
  innocent: [standing('sawdust', [-60, -300]), thing('glasses', [82, -300])],
  front: [standing('hers', [-190, -300]), standing('his', [190, -300], { scale: [-1, 1] })],
  above: [
    lastScene(
      'dinner',
      standing('seat=seatLeft', screenSpot(278, 1230)),
      standing('seat=seatRight', screenSpot(722, 1230)),
      actor('grandpa', screenSpot(278, 1130), { by: 'lap' }),
      actor('grandma', screenSpot(722, 1130), { by: 'lap' }),
      standing('table', screenSpot(500, 1290)),
    ),
  ],
  frame: 'own',
  size: [130, 147],
  plates: false,
  // With each day a rung less: it lies beside the photo.
  links: Object.fromEntries(
    Object.entries(days)
      .filter(([id]) => id !== '4')
      .map(([id, [x, y]]) => [id, { at: [x - 72, y], picture: 'rung' }]),
  ),
  spots: days,
});
