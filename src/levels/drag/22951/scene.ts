import { actor, grid, lastScene, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22951,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 0] })],
  innocent: [
    sprite('sawdust=sawdust', { at: [-60, -300], ownOrigin: true }),
    sprite('glasses=glasses', { at: [82, -300] }),
  ],
  front: [
    sprite('hers=hers', { at: [-190, -300], ownOrigin: true }),
    sprite('his=his', { at: [190, -300], ownOrigin: true, scale: [-1, 1] }),
  ],
  above: [
    lastScene(
      'dinner',
      sprite('seat=seatLeft', { at: screenSpot(278, 1230), ownOrigin: true }),
      sprite('seat=seatRight', { at: screenSpot(722, 1230), ownOrigin: true }),
      actor('grandpa', screenSpot(278, 1130), { by: 'lap' }),
      actor('grandma', screenSpot(722, 1130), { by: 'lap' }),
      sprite('table=table', { at: screenSpot(500, 1290), ownOrigin: true }),
    ),
  ],
  frame: 'own',
  size: [130, 147],
  plates: false,
  spots: grid(
    [
      [4, 13, 12, 11, 10],
      [9, 8, 7, 6, 5],
      [14, 3, 2, 1, 15],
    ],
    [144, 166],
    212,
  ),
});
